/*
 * Fills the guild raid content with a boss fight, a damage ranking and two days of attack history,
 * then returns that content for the caller to show. The two flags choose between an open and a
 * closed raid, and whether the player has taken part. The names and time lengths declared here
 * also serve the guild war.
 */
using Game.Features.GuildRaids;
using Game.Services;
using Game.Shell;
using Game.Ui;
using QvApiModels.Guild;
using QvApiModels.Guild.Raid;

namespace Showings.Interface;

/// <content>A raid on its third day.</content>
internal static partial class ExamplePlayer
{
    private const int BossId = 42;
    private const long DayMs = 86_400_000;
    private const long HourMs = 3_600_000;

    /// <summary>
    /// The order matters: WarResult takes index 2 as the player's own rank, and the war members and
    /// log pick names by index too.
    /// </summary>
    private static readonly string[] Attackers = ["Barley22", "Marigold", "Captain Juno", "MissHattie", "Anvil Andy", "Saltbeard", "FlukeFan", "LuckyDip"];

    internal static GuildRaidContent FillRaid(bool isOver = false, bool hasFought = true)
    {
        var raid = ContentBase.OfScene<GuildRaidContent>();
        long now = Util.GetCurrentTimeStampMilliseconds();
        // Cuts the time down to a whole multiple of a day, so the histories are keyed by the start
        // of a day and not by the moment of the call.
        long today = now - (now % DayMs);
        // An open raid has its result in 28 hours, a closed one had it an hour ago; EndTime is two
        // days ahead in both. CreatedAt is in seconds while the other times are in milliseconds,
        // hence the division by 1000.
        raid.SetData(new RaidResponse
        {
            Participation = hasFought,
            DamageRanks = [.. Attackers.Select(static (name, i) => new Rank { UserId = i + 2, Order = i + 1, NickName = name, Score = 384120 / (i + 1), ThumbnailId = 1001 + i, FrameMetaId = i + 1, UserLevel = 47 - (i * 3) })],
            RecentHistories = new()
            {
                [today] = [.. Attackers.Take(4).Select((name, i) => new History { NickName = name, Score = 96200 / (i + 1), CreatedAt = (now / 1000) - (1900 * ((i * i) + 1)) })],
                [today - DayMs] = [.. Attackers.Skip(1).Take(2).Select((name, i) => new History { NickName = name, Score = 71050 / (i + 1), CreatedAt = ((now - DayMs) / 1000) - (i * 60) })],
            },
            Raid = new Raid
            {
                RaidBossId = BossId,
                MonsterId = GameService.Instance.MetaTableManager.GuildRaidBossRepository.GetData(BossId)![^1].MonsterId,
                RaidBossLevel = 30,
                MonsterLevel = 10,
                CurrentHp = 1240500,
                MaxHp = 2000000,
                AdditiveDamageF2 = 1234,
                State = isOver ? RaidState.Close : RaidState.Open,
                StartTime = today - (2 * DayMs),
                ResultTime = isOver ? now - HourMs : now + DayMs + (4 * HourMs),
                EndTime = now + (2 * DayMs),
            },
        });
        return raid;
    }
}
