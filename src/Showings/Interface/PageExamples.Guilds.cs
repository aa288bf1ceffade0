using Game.Features.Guilds;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using QvApiModels.Guild;

namespace Showings.Interface;

/// <content>The guild's pages. There is no server behind them, so they are opened with what is known.</content>
public static partial class PageExamples
{
    private static Dictionary<PageId, Action<GameService>> Guilds() => new()
    {
        [PageId.Guild] = static game => Show<GuildContent>(game, PageId.Guild),
        [PageId.GuildLobbyInfo] = static game =>
        {
            ContentBase.OfScene<GuildLobbyInfoContent>().SetData();
            Show<GuildLobbyInfoContent>(game, PageId.GuildLobbyInfo);
        },
        [PageId.GuildUnlock] = static game => Show<GuildUnLockContent>(game, PageId.GuildUnlock),
        [PageId.GuildCreateJoin] = static game => Find<GuildCreateJoinContent>(game, PageId.GuildCreateJoin),
        [PageId.GuildRaid] = static _ => Finish(ExamplePlayer.FillRaid().OpenPageAsync()),
        [PageId.GuildDuel] = static _ => Finish(ExamplePlayer.FillDuel().OpenPageAsync()),
        [PageId.GuildWar] = static _ => WarExamples.Open(QvApiModels.Guild.War.WarState.DuringWar),
        [PageId.GuildWarBattleField] = static _ => WarExamples.OpenField(),
        [PageId.GuildSearch] = static game => Find<GuildSearchContent>(game, PageId.GuildSearch),
    };

    private static void Find<T>(GameService game, PageId page) where T : GuildFinderContent, new()
    {
        ContentBase.OfScene<T>().SetData([.. game.DataManager.Guild.GuildRank!.GuildRanks!.Select(static (rank, i) => new Guild
        {
            GuildId = rank.GuildId,
            Name = rank.GuildName,
            MarkId = rank.GuildMarkId,
            MemberCount = 19 - (i * 2),
            BattlePower = i % 3 * 4000,
            JoinType = (QvApiModels.Guild.Enums.GuildJoinType)(i % 2),
            RankRewardDataId = rank.RewardDataId,
        })]);
        Show<T>(game, page);
    }

    private static void Show<T>(GameService game, PageId page) where T : ContentBase, new() =>
        game.PageManager.OpenPage(page, static view => view.OnInitialize(ContentBase.OfScene<T>()));
}
