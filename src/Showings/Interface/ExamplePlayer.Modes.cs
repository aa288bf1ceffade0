/*
 * Builds the answers a server would give for the tower, its ranking and the sky islands, and fills
 * the entry counts for four modes. The tower, ranking and island properties build a new response
 * at each read and store nothing, so their times follow the clock. FillModes differs: it writes
 * into the Ap manager, as a step of Fill.
 */
using Game.Data;
using Game.Services;
using Game.Shell;
using QvApiModels.ChallengeTower;
using QvApiModels.Inventory;
using QvApiModels.SkyIsland;
using QvMetaTable.Defines;
using StageResponse = QvApiModels.SkyIsland.StageResponse;

namespace Showings.Interface;

/// <content>In the tower and on the islands.</content>
internal static partial class ExamplePlayer
{
    /// <summary>
    /// An int of 86,400,000, so products hold up to 24 days and overflow at 25. The callers that
    /// multiply by 12L work in long instead.
    /// </summary>
    private const int Day = 24 * 60 * 60 * 1000;
    /// <summary>
    /// Tower takes this many rows from the top of the table. A StageNum divisible by 3 misses the
    /// second condition and one divisible by 4 the third, so floor 12 has only the first, with a
    /// score of 5200 + 1644 = 6844.
    /// </summary>
    private const int FloorsWon = 23;

    /// <summary>A season in its middle.</summary>
    public static LobbyResponse Tower => new()
    {
        ClearedStage = [.. GameService.Instance.MetaTableManager.TowerRepository.GetTowerDatas().Take(FloorsWon).Select(static floor => new Stage
        {
            StageId = floor.Id,
            StageNum = floor.StageNum,
            NextStageId = floor.NextStageId,
            Condition1Cleared = true,
            Condition2Cleared = floor.StageNum % 3 > 0,
            Condition3Cleared = floor.StageNum % 4 > 0,
            MaxScore = (uint)(5200 + (floor.StageNum * 137 % 1900)),
        })],
        SeasonEndTime = Util.GetCurrentTimeStampMilliseconds() + (12L * Day) + (Day / 6),
        Conquer = new Conquer { ConquerUserNickname = "Marigold" },
        ConquerRewarded = true,
    };

    /// <summary>
    /// Scores and levels fall with the order, from 210,400 at level 60 to 188,210 at level 46.
    /// Faces are taken from every third thumbnail row, so eight names need at least 22 rows.
    /// </summary>
    public static RankResponse TowerRanks => new()
    {
        Ranks = [.. new[] { "Marigold", "MissHattie", "Anvil Andy", "FlukeFan", "NightOwl", "Barley22", "Saltbeard", "Pepper" }.Select(static (name, i) => new Rank
        {
            UserId = i + 100,
            Order = i + 1,
            Nickname = name,
            Level = 60 - (i * 2),
            Score = 210_400 - (i * 3170),
            ProfileMetaId = GameService.Instance.MetaTableManager.UserThumbnailRepository.GetValues()[i * 3].Id,
            FrameMetaId = i + 1,
            GuildId = i % 4,
            GuildName = "Night Owls",
            GuildMarkId = i + 1,
        })],
        MyRanking = 312,
        MyPercentileRank = 17.5f,
    };

    /// <summary>Both islands are here, and on the first some stages are won.</summary>
    public static StageResponse Islands
    {
        get
        {
            long now = Util.GetCurrentTimeStampMilliseconds();
            var islands = GameService.Instance.MetaTableManager.SkyIslandRepository.GetDatas();
            return new StageResponse
            {
                SkyIslandOpens = [.. islands.AsEnumerable().Reverse().Select((island, i) => new SkyIslandOpen { Id = island.Id, StartAt = now - Day, EndAt = now + (Day * (3L - (2 * i))) + (Day / 4) })],
                ClearedStages = [.. Enumerable.Range(islands[^1].MinStageId, 3)],
            };
        }
    }

    /// <summary>
    /// Both game mode rows must exist, as their currency ids are read without a null check.
    /// </summary>
    private static void FillModes(GameService game) => game.DataManager.Ap.InitData(new ApResponse
    {
        ApItems =
        [
            new ApResponse.ApItem { ApCurrencyId = ApDataManager.TowerApId, Count = 4, MaxCount = 5 },
            new ApResponse.ApItem { ApCurrencyId = ApDataManager.AirTicketId, Count = 3, MaxCount = 5 },
            new ApResponse.ApItem { ApCurrencyId = game.MetaTableManager.GameModeRepository.Get(GameMode.GuildRaid)!.CurrencyId, Count = 2, MaxCount = 3 },
            new ApResponse.ApItem { ApCurrencyId = game.MetaTableManager.GameModeRepository.Get(GameMode.TopHonorLeague)!.CurrencyId, Count = 1, MaxCount = 3 },
        ],
    });
}
