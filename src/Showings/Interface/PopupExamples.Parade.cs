/*
 * Opens the popups of the advent parade, along with a shop purchase and a battle scoreboard. The
 * field popups go through OnMarch, which builds a march with a given number of wins and waits for
 * the popup to appear. The ranking and deck entries open the parade's page, hand a made-up
 * response to the very method that takes such answers, and only then start the content. The last
 * two need no page and go straight to the popup manager.
 */
using Game.Battle.Results;
using Game.Data;
using Game.Features.Advent;
using Game.Features.Advent.Rankings;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.Advent;
using QvEngine;
using QvMetaTable.Defines;

namespace Showings.Interface;

/// <content>The parade's boards.</content>
public static partial class PopupExamples
{
    private static Dictionary<PopupId, Action<PopupManager>> Parade() => new()
    {
        [PopupId.AdventFieldInfo] = static _ => OnMarch(1, static parade => parade.OnFieldInfo(parade.FieldData!.FieldDatas[2])),
        [PopupId.AdventFieldBossInfo] = static _ => OnMarch(3, static parade => parade.OnFieldBossInfo(parade.FieldData!.BossData!)),
        [PopupId.AdventSelectOperation] = static _ => OnMarch(1, static parade => parade.OnSelectOperation()),
        [PopupId.AdventRanking] = static _ =>
        {
            PageExamples.OpenBelow(PageId.Advent);
            var ranking = ContentBase.OfScene<AdventRankingContent>();
            // The response is delivered before the start, so the content already has its ranks
            // when OnStartContentAsync runs.
            ranking.OnResGetRankAsync(new AdventRankResponse { RankerList = ParadeExamples.Players(), UserRank = ParadeExamples.Own(), TotalUser = 1000, SeasonPoint = 23_150, RewardDataIds = [1, 2] });
            PageExamples.Finish(ranking.OnStartContentAsync());
        },
        [PopupId.AdventUserDeckInfo] = static _ =>
        {
            PageExamples.OpenBelow(PageId.Advent);
            var decks = ContentBase.OfScene<AdventUserDeckInfoContent>();
            var heroes = GameService.Instance.MetaTableManager.UnitRepository.GetValues();
            // Three decks are made from the three damage figures, each taking the next five units
            // in table order. The second, deck = 1, skips five units and gets power 54,900 and
            // helper 2. With fewer than fifteen units the later decks come out short or empty,
            // without an error.
            decks.OnResGetDetailAsync(new AdventRankDetailResponse
            {
                RankingDetail = new AdventRankingDetail
                {
                    UserId = 101,
                    NickName = "Marigold",
                    RankingOrder = 1,
                    Point = 16_240,
                    Level = 58,
                    ThumbnailMetaId = 1002,
                    FrameMetaId = 1,
                    HasGuild = true,
                    GuildName = "Lantern Lodge",
                    GuildMarkId = 1,
                    TotalDamage = 4_812_300,
                    Decks = [.. new[] { 2_213_658, 1_539_936, 721_845 }.Select((damage, deck) => new AdventRankingDeck
                    {
                        Damage = damage, BattlePower = 61_200 - (deck * 6_300), HelperId = deck + 1, Heroes = [.. heroes.Skip(deck * 5).Take(5).Select(static hero => new AdventRankingHero { UnitMetaId = hero.Id, Level = 58 })],
                    })],
                },
            }, 1000);
            PageExamples.Finish(decks.OnStartContentAsync());
        },
        [PopupId.ShopBuyInfo] = static popups => popups.OpenShopBuyInfoPopup(Box(ItemPopupType.ConsumableBox), RewardType.Currency, InventoryDataManager.GoldId, 12_000),
        [PopupId.AdventScoreboard] = static popups => popups.OpenPopup(
            PopupId.AdventScoreboard, static popup => ((AdventScoreboardPopup)popup).SetDatas(12_500, 12_000, 6_000, 2_400, 1_700, 900, 1_500)),
    };

    /// <summary>
    /// The action passed in must lead to a popup: frames are stepped until one is on top, and
    /// nothing else ends the loop. A popup already there would end it at once.
    /// </summary>
    private static void OnMarch(int won, Action<AdventContent> open)
    {
        // Three wins also place the party at the leader, which the boss popup relies on; with one
        // win it is still on the way.
        PageExamples.OpenBelow(() => ParadeExamples.March(GameService.Instance, won, isAtLeader: won == 3));
        open(ContentBase.OfScene<AdventContent>());
        while (PopupManager.Instance.GetTopPopup() == null) FrameLoop.Step();
    }
}
