using LocalServer.Guild.Raids;
using LocalServer.Guild.Ranking;
using LocalServer.People;
using QvApiModels.Achievement;
using QvMetaTable.Defines;

namespace LocalServer.Guild;

/// <summary>What a player's profile says about guilds: which one they are in, their best raid, and their wars won and lost.</summary>
internal sealed class GuildProfileFeature : IFeature
{
    public void Map(Routes routes) => routes.ProfileRecords.Add(Write);

    private static void Write(Call call, Person person, Dictionary<UserLogType, UserLog> records)
    {
        Lodge? guild = Lodges.OfUser(call, person.UserId);
        if (guild != null) records[UserLogType.Guild] = new UserLog { StrVal1 = guild.Name };

        if (call.FindPlayer(person.UserId) is { } player)
        {
            foreach (GuildRaidDifficulty difficulty in Enum.GetValues<GuildRaidDifficulty>())
                WriteRaid(records, difficulty, player.Tally(GuildRaid.DeedOf(difficulty)));
            WriteWars(records, player.Tally(QuestObject.GuildWarWin), player.Tally(QuestObject.GuildWarLose));
        }
        else if (guild != null)
        {
            // Made-up players have no past but their guild's.
            foreach (Chronicle.RaidEntry raid in Past.RaidsOf(call, guild).OrderBy(raid => (raid.Difficulty, raid.LevelsBeaten)))
                WriteRaid(records, raid.Difficulty, raid.LevelsBeaten);
            List<Chronicle.WarEntry> wars = Past.WarsOf(call, guild);
            WriteWars(records, wars.Count(war => war.IsVictory), wars.Count(war => !war.IsVictory));
        }
    }

    /// <summary>The client prints the difficulty as it comes, so it is told in stars, which every language reads.</summary>
    private static void WriteRaid(Dictionary<UserLogType, UserLog> records, GuildRaidDifficulty difficulty, long level)
    {
        if (level > 0) records[UserLogType.GuildRaid] = new UserLog { StrVal1 = new string('★', (int)difficulty + 1), NumVal1 = (int)level };
    }

    private static void WriteWars(Dictionary<UserLogType, UserLog> records, long won, long lost)
    {
        if (won + lost > 0) records[UserLogType.GuildWar] = new UserLog { NumVal1 = (int)won, NumVal2 = (int)lost };
    }
}
