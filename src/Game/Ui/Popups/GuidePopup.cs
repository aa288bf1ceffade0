using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>The rules of a page in short sections. The board grows with them, until they scroll.</summary>
public sealed class GuidePopup : Popup
{
    private const float LongestBoard = 896;

    [Bind] private Transform _rtView;
    [Bind] private ScrollView _scroll;
    [Bind] private GameObject _rtContent;
    [Bind] private GuideDesc _desc;
    [Bind] private Text _txtTitle;

    private readonly List<GuideDesc> _descs = [];

    public void Initialize(GuideData? data)
    {
        if (data is null)
        {
            Close();
            return;
        }

        _txtTitle.Value = data.Title;
        int count = Math.Min(data.DescTitles.Length, data.DescBodies.Length);
        if (_descs.Count == 0) _descs.Add(_desc);
        while (_descs.Count < count) _descs.Add(_desc.Copy(_rtContent));
        for (int i = 0; i < _descs.Count; i++)
        {
            _descs[i].GameObject.SetActive(i < count);
            if (i < count) _descs[i].SetData(data.DescTitles[i], data.DescBodies[i]);
        }

        LayoutPass.Run(_rtContent);
        float frame = _rtView.Height - _scroll.Transform.Height;
        _rtView.Height = Math.Min(_rtContent.Transform.Height + frame, LongestBoard);
        _scroll.Offset = default;
    }

    /// <summary>What a page has to explain. Each section has a title and a body.</summary>
    public sealed record GuideData(string Title, string[] DescTitles, string[] DescBodies);
}
