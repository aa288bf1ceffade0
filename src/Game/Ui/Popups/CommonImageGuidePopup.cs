using Game.Services.Assets;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>A guide with pictures. One turns its pages with a finger or with the dots below.</summary>
public sealed class CommonImageGuidePopup : Popup
{
    [Bind] private Pager _scrollSnap;
    [Bind] private ImageGuideListItem _listItem;
    [Bind] private ToggleGroup _pageToggleGroup;
    [Bind] private Toggle _pageToggle;
    [Bind] private Button _btnClose;

    private readonly List<ImageGuideListItem> _pages = [];
    private readonly List<Toggle> _toggles = [];

    /// <summary>The guide of this name, or null.</summary>
    public static ImageGuideData? Find(string imageGuideDataKey) => imageGuideDataKey.Length > 0
        ? ResourceManager.LoadResource<ImageGuideData>("ImageGuideData/" + imageGuideDataKey, ResourceManager.Bundle.imageguidedata)
        : null;

    public void ShowImageGuide(ImageGuideData imageGuideData)
    {
        var pages = imageGuideData.PageDatas;
        while (_pages.Count < pages.Count) _pages.Add(_pages.Count == 0 ? _listItem : _listItem.Copy(_listItem.GameObject.Parent));
        while (_toggles.Count < pages.Count) _toggles.Add(_toggles.Count == 0 ? _pageToggle : _pageToggle.Copy(_pageToggle.GameObject.Parent));
        for (int i = 0; i < _pages.Count; i++)
        {
            _pages[i].GameObject.SetActive(i < pages.Count);
            _toggles[i].GameObject.SetActive(i < pages.Count);
            if (i < pages.Count) _pages[i].UpdateView(new ImageGuideListItem.ItemData(pages[i].Image, pages[i].StringDataKey) { Index = i });
        }

        _scrollSnap.Arrange();
        _pageToggleGroup.SelectQuietly(0);
        _pageToggleGroup.GameObject.SetActive(pages.Count > 1);
    }

    protected override void OnStarted()
    {
        _btnClose.Clicked += () => OnClick_Escape();
        _pageToggleGroup.Changed += _scrollSnap.GoTo;
        _scrollSnap.PageChanged += page => _pageToggleGroup.SelectQuietly(page);
    }
}
