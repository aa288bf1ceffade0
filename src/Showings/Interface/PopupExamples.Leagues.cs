/*
 * Brings up the popups of the league and of the top honor league and its tournament. Some entries
 * open the page that belongs below and let its content show the popup; others open the popup
 * directly and cast it to its own type to fill it. Where a popup leans on the player's stored
 * league or tournament data, that data is written first and remains in place afterwards. Nothing
 * runs until an entry is invoked.
 */
using Game.Features.Leagues;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.Common;
using QvApiModels.League;
using QvApiModels.League.TopHonor;

namespace Showings.Interface;

/// <content>The league's.</content>
public static partial class PopupExamples
{
    /// <summary>
    /// The deck entry takes up to five of the player's own heroes; Take gives a shorter list, not
    /// an error, when they have fewer.
    /// </summary>
    private static Dictionary<PopupId, Action<PopupManager>> Leagues() => new()
    {
        [PopupId.LeagueEnd] = static popups => PageExamples.Finish(popups.OpenLeagueLobbyEndPopup(new LeagueLobby { SeasonRewards = new Reward { LeagueType = LeagueType.GOLD } })),
        [PopupId.LeagueLobbyGuide] = static _ => ContentBase.OfScene<LeagueLobbyContent>().OpenRules(),
        [PopupId.TophonorLeagueRanking] = static _ =>
        {
            // The arena is entered with a gold league before the ranking content is asked to show
            // its list.
            ExamplePlayer.EnterArena(ExamplePlayer.League(LeagueType.GOLD, 2, 3));
            ContentBase.OfScene<TopHonorLeagueRankingContent>().Show(ExamplePlayer.HonourRanking(), 200);
        },
        [PopupId.TophonorLeagueRecord] = static _ => ContentBase.OfScene<TopHonorLeagueRecordContent>().Show(ExamplePlayer.HonourRecords()),
        [PopupId.TophonorLeagueMydeck] = static popups => popups.OpenPopup(PopupId.TophonorLeagueMydeck, static popup =>
            ((TopHonorLeagueMyDeckPopup)popup).SetData([.. GameService.Instance.DataManager.Hero.GetHeroInventoryUnits().Take(5)], [])),
        [PopupId.TophonorRewardInfo] = static _ =>
        {
            PageExamples.OpenBelow(PageId.TopHonorReward);
            ContentBase.OfScene<TopHonorRewardContent>().OnRewardInfo(TopHonorReward.Tournament);
        },
        [PopupId.TophonorTournamentDecksSetup] = static _ =>
        {
            PageExamples.OpenBelow(PageId.TopHonorBetting);
            // Stored in the shared data before OpenDecks is called, so the three example defences
            // are already there when the popup is opened.
            GameService.Instance.DataManager.TopHonor.TournamentDefenseDeck = new GetDefenceDeckResponse { Decks = ExamplePlayer.Defences(3) };
            ContentBase.OfScene<TopHonorBettingContent>().OpenDecks();
        },
        [PopupId.TophonorTournamentDefenceRecords] = static popups => popups.OpenPopup(PopupId.TophonorTournamentDefenceRecords, static popup =>
            ((TopHonorTournamentDefenceRecordsPopup)popup).SetData(TopHonorTournamentDefenceRecordListItem.ItemData.Of(7, ExamplePlayer.Rival()))),
        [PopupId.TophonorTournamentOpponentDecks] = static _ =>
        {
            PageExamples.OpenBelow(PageId.TopHonorTournament);
            ContentBase.OfScene<TopHonorTournamentContent>().ShowOpponent(ExamplePlayer.Rival());
        },
        [PopupId.LeagueRewardInfo] = static popups => popups.OpenPopup(PopupId.LeagueRewardInfo, static popup =>
        {
            // The lobby is stored before the popup is filled. Rewards are keyed by league name and
            // grow with the enum value plus one: a league of value 2 gets 150 of 9100002 and 60000
            // of 9100001. Two enum names sharing one value would yield the same key twice, and
            // ToDictionary would throw.
            GameService.Instance.DataManager.League.SetLeagueLobby(ExamplePlayer.League(LeagueType.GOLD, 2, 3));
            ((LeagueRewardInfoPopup)popup).SetData(Reward.RewardType.PROMOTION, Enum.GetValues<LeagueType>().ToDictionary(
                static league => league.ToString(),
                static league => new List<RewardItem>
                {
                    new() { Type = TransactionItemType.Currency, MetaId = 9100002, Amount = 50 * ((int)league + 1) },
                    new() { Type = TransactionItemType.Currency, MetaId = 9100001, Amount = 20000 * ((int)league + 1) },
                }));
        }),
    };
}
