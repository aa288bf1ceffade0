using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using static Game.Platform.PlatformService;

namespace Game.Features.Rankings;

/// <summary>The goals of a board. It opens at the first reward that waits.</summary>
public sealed class RankingRewardPage : Page<RankingRewardContent>
{
    [Bind] private Text _txtTitle;
    [Bind] private ListView _loopScroll;

    public override PageId GetId() => PageId.RankingReward;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _txtTitle.Value = LocalText.GetString(_content.Category switch
        {
            RankingCategory.RankingCampaign => "Ranking_Group_Campaing",
            RankingCategory.RankingHeroGrowth => "Ranking_Group_HeroGrowth",
            _ => "Ranking_Group_LeagueWarWin",
        });
        _loopScroll.Init<RankingRewardListItem>(_content.Goals.Count, Fill);
        _loopScroll.Refill();
        int waiting = _content.Goals.FindIndex(static goal => goal is { Cleard: true, HasRecieved: false });
        if (waiting > 0) _loopScroll.CenterOn(waiting);
        RankingPage.SendVeskEvent(TS_EventProcessType.begin, _content.Category.ToString());
    }

    public override void Close()
    {
        RankingPage.SendVeskEvent(TS_EventProcessType.end, _content.Category.ToString());
        base.Close();
    }

    public void Refresh() => _loopScroll.Refresh();

    private void Fill(RankingRewardListItem row, int index)
    {
        if (index >= _content.Goals.Count) return;
        row.UpdateView(new RankingRewardListItem.ItemData(_content.Goals[index]));
        row.ClickEvent = data => _content.GetReward(((RankingRewardListItem.ItemData)data).Goal);
    }

    [Bind] private void OnClick_Back() => OnClick_Escape();
}
