/*
 * Opens the challenge tower's popups with fixed results and ranks. All but the scoreboard first
 * call OpenTower, which lays the tower page beneath and returns its content; the popup is then
 * opened by that content, by the ranking content or by the PopupManager.
 */
using Game.Battle.Results;
using Game.Features.Tower;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;

namespace Showings.Interface;

/// <content>The tower's popups, over the tower.</content>
public static partial class PopupExamples
{
    private static Dictionary<PopupId, Action<PopupManager>> Tower() => new()
    {
        [PopupId.ChallengetowerStageInfo] = static _ => OpenTower().OnStartBattle(),
        [PopupId.ChallengetowerMainrewardInfo] = static _ =>
        {
            // The page is needed beneath, but not the returned content, since OnOpenMainRewards is
            // static.
            OpenTower();
            ChallengeTowerContent.OnOpenMainRewards();
        },
        [PopupId.ChallengetowerRankingInfo] = static _ =>
        {
            OpenTower();
            // The ranks go into the DataManager before the ranking content starts, as no server
            // answers here.
            GameService.Instance.DataManager.ChallengeTower.OnRankResponse(ExamplePlayer.TowerRanks);
            ContentBase.OfScene<TowerRankingContent>().OnStartContent();
        },
        [PopupId.ChallengetowerSeasonReward] = static popups =>
        {
            OpenTower();
            // GetRange throws if Spoils has fewer than three entries.
            popups.OpenPopup(PopupId.ChallengetowerSeasonReward, static popup => ((TowerSeasonRewardPopup)popup).UpdateView(3, 0.1f, UIUtils.GetRewardList(Spoils.GetRange(0, 3))));
        },
        [PopupId.ChallengetowerScoreboard] = static popups => popups.OpenPopup(
            PopupId.ChallengetowerScoreboard, static popup => ((TowerScoreboardPopup)popup).SetTowerDatas(new TowerScore(6310, 5870, 14, 9, 5200, 24_000, [true, true, false]))),
    };

    private static ChallengeTowerContent OpenTower()
    {
        PageExamples.OpenBelow(PageId.ChallengeTower);
        return ContentBase.OfScene<ChallengeTowerContent>();
    }
}
