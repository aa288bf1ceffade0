using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using static Game.Platform.PlatformService;

namespace Game.Features.Library;

/// <summary>The shelf with its books. An open book is closed before the shelf is left.</summary>
public sealed class StoryReplayPage : Page<StoryReplayContent>
{
    [Bind] private GameObject _shelf;
    [Bind] private ListView _scrollCategory;
    [Bind] private ListView _scrollGroup;
    [Bind] private Text _txtCategoryName;
    [Bind] private Button _btnClose;
    [Bind] private StoryReplayBook _book;

    public StoryReplayBook Book => _book;

    public override PageId GetId() => PageId.StoryReplay;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        SendVeskEvent(TS_EventProcessType.begin);
        _scrollCategory.Init<StoryReplayCategoryListItem>(
            _content.CategoryDatas.Count,
            (row, index) => row.UpdateView(_content.CategoryDatas[index]),
            (_, index) => _content.SelectCategory(_content.CategoryDatas[index].CategoryType));
        _scrollCategory.Refill();
        UpdateCategoryList();
    }

    public void UpdateCategoryList()
    {
        if (_content == null) return;
        _scrollCategory.Refresh();
        _scrollGroup.Init<StoryReplayGroupListItem>(
            _content.GroupDatas.Count,
            (row, index) => row.UpdateView(_content.GroupDatas[index]),
            (_, index) => _content.SelectGroup(_content.GroupDatas[index].First.GroupId));
        _scrollGroup.Refill();
        CloseBook();
        _txtCategoryName.Value = StoryReplayCategoryListItem.GetCategoryText(_content.CategoryType);
    }

    public void OpenBook()
    {
        _shelf.SetActive(false);
        _book.Open();
    }

    public override void Close()
    {
        if (_book.GameObject.ActiveSelf)
        {
            CloseBook();
            return;
        }

        SendVeskEvent(TS_EventProcessType.end);
        base.Close();
    }

    protected override void OnStarted() => _btnClose.Clicked += () => OnClick_Escape();

    private static void SendVeskEvent(TS_EventProcessType process) =>
        GameService.Instance.PlatformService.SendVeskEvent(TS1_EventType.ts1_outgame, TS2_EventType.ts2_library, process, "story");

    private void CloseBook()
    {
        _book.Close();
        _shelf.SetActive(true);
    }
}
