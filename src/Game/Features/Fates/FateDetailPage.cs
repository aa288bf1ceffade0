/*
 * Shows one fate from the lists its content holds and hands taps on heroes, steps and the story
 * back to it. OnInitialize takes the content, Open draws what stays the same, and UpdateView draws
 * what can change, also when the content calls it after new data. Closing ends the content, which
 * tells whoever opened it.
 */
using Game.Data;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Rows.Fates;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Fates;

/// <summary>Above the heroes, each a way to the hero's own page; below the steps.</summary>
public sealed class FateDetailPage : FateFigurePage
{
    [Bind] private Image[] _progressIcons = [];
    [Bind] private HeroStatIcon _mainStatIcon;
    [Bind] private FateDetailSlotListItem[] _slots = [];
    [Bind] private ListView _loopScroll;

    private FateDetailContent _content = null!;

    public override PageId GetId() => PageId.FateDetail;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _content = (FateDetailContent)content;
        _loopScroll.Init<FateDetailListItem>(_content.ItemDatas.Count, UpdateLoopScroll);
        _loopScroll.Refill();
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        ShowFate(_content.Fate);
        _mainStatIcon.SetData(_content.Fate.MainGlobalBuffStatType, true);
        UpdateView();
    }

    public override void Close()
    {
        base.Close();
        DataManager.Hero.ClearNewBadgeHero(HeroDataManager.Page.FateDetail);
        _content.OnEndContent();
    }

    /// <summary>The heroes grew, or a present was taken.</summary>
    public void UpdateView()
    {
        // With two of five steps done, icons 0 and 1 are gold, 2 to 4 are off, and later ones are
        // hidden.
        for (int i = 0; i < _progressIcons.Length; i++)
        {
            _progressIcons[i].GameObject.SetActive(i < _content.ItemDatas.Count);
            _progressIcons[i].Sprite = AtlasService.GetCommon(i < _content.ProgressCount ? "star_gold_big" : "star_off_big");
        }

        Slots.Fill(_slots, _content.SlotDatas, static (slot, hero) => slot.UpdateView(hero));
        _loopScroll.Refresh();
        // Brings the step in force into view; with none in force ApplyIndex is 0, the first step.
        _loopScroll.CenterOn(_content.ApplyIndex);
    }

    protected override void OnStarted()
    {
        // The handlers read _content when tapped, so they follow whichever fate the page was last
        // given.
        foreach (var slot in _slots) slot.ClickEvent = data => _content.OnSelectHero((FateDetailSlotListItem.ItemData)data);
        _mainStatIcon.ClickEvent = () =>
        {
            FatePage.Explain(GlobalEnum.ConvertTo<MainGlobalBuffStatType, StatType>(_content.Fate.MainGlobalBuffStatType));
            TooltipManager.SetPosition(_mainStatIcon.Transform.Position);
        };
    }

    private void UpdateLoopScroll(FateDetailListItem row, int index)
    {
        // The list got its row count in OnInitialize, while the content may rebuild its steps
        // later, so an index past the end is passed over.
        if (index >= _content.ItemDatas.Count) return;
        row.UpdateView(_content.ItemDatas[index]);
        row.ClickEvent = data => _ = _content.OnReqRewarded((FateDetailListItem.ItemData)data);
    }

    [Bind] private void OnClick_Story() => _content.OnStoryPage();
}
