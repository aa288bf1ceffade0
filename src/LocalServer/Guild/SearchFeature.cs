/*
 * Builds three lists of guilds: by name, by rank and by how well they suit the player. Each starts
 * from the public guilds in Listed, adds its own filter or order as a lazy query, and leaves it to
 * Describe to check the requested count and cut the list.
 */
using LocalServer.Guild.MadeUp;
using LocalServer.Guild.Ranking;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using GuildLanguageType = QvMetaTable.Defines.GuildLanguageType;
using GuildRecord = QvApiModels.Guild.Guild;

namespace LocalServer.Guild;

/// <summary>The lists in which players find a guild. Guilds that are not public are in none.</summary>
internal sealed class SearchFeature : IFeature
{
    private const int LongestList = 100;

    /// <summary>Mates who are somewhat ahead leave room to grow.</summary>
    private const double BestMatePower = 1.5;

    public void Map(Routes routes)
    {
        routes.Map(GuildApi.SearchGuild, Search);
        routes.Map(GuildApi.ListGuild, List);
        routes.Map(GuildApi.RecommendGuild, Recommend);
    }

    private static SearchGuildResponse Search(Call call)
    {
        string name = call.Query<string>("name").Trim();
        // Contains is true for an empty text, so without the check a blank search would return all
        // public guilds. Shorter names come first, as the search text makes up more of them.
        IEnumerable<Lodge> found = Listed(call).Where(guild => name != "" && guild.Name.Contains(name, StringComparison.OrdinalIgnoreCase));
        return new SearchGuildResponse { Guilds = Describe(call, found.OrderBy(guild => guild.Name.Length), "maxCount") };
    }

    private static SearchGuildResponse List(Call call)
    {
        Standings standings = Standings.OfThisWeek(call);
        // Guilds without an entry, such as those founded this week, go to the end.
        return new SearchGuildResponse { Guilds = Describe(call, Listed(call).OrderBy(guild => standings.Find(guild.Id)?.Order ?? int.MaxValue), "count") };
    }

    /// <summary>Guilds that would take the player: those of their language first, then those of English, and among them those with real players or of a fitting strength.</summary>
    private static RecommendGuildResponse Recommend(Call call)
    {
        int language = call.Query<int>("language"), power = call.Player.Heroes.Power, room = GuildRules.Of(call).MostMembers;
        long ownId = call.Player.State<GuildSeat>().GuildId;
        // False sorts before true, so each language test puts its matches first. The random part,
        // up to 0.6, varies the order among guilds that fit about equally well.
        IEnumerable<Lodge> open = Listed(call)
            .Where(guild => guild.Id != ownId && guild.JoinType != GuildJoinType.INVITE && guild.Members.Count < room && guild.RequiredPower <= power)
            .OrderBy(guild => guild.Language != language)
            .ThenBy(guild => guild.Language != (int)GuildLanguageType.Eng)
            .ThenBy(guild => Misfit(guild) + call.Dice.Between(0, 0.6));
        return new RecommendGuildResponse { Guilds = Describe(call, open, "count") };

        // One real member is enough for a misfit of 0. Otherwise strength per member is compared
        // with 1.5 times the player's power, and the logarithm treats half and double alike: for a
        // power of 1000, an average of 1500 gives 0, and both 750 and 3000 give about 0.69.
        double Misfit(Lodge guild) => guild.MadeUpMembers().Count() < guild.Members.Count
            ? 0
            : Math.Abs(Math.Log((double)Strength.Of(call, guild) / guild.Members.Count / (power * BestMatePower)));
    }

    private static IEnumerable<Lodge> Listed(Call call) => Lodges.All(call).Where(guild => guild.IsPublic);

    private static List<GuildRecord> Describe(Call call, IEnumerable<Lodge> guilds, string countName)
    {
        int count = call.Query<int>(countName);
        // The check comes before the query runs. A count of 0 gives an empty list, and 250 is cut
        // to 100.
        Refusal.If(count < 0, QvErrorCode.EC_INVALID_REQUEST, $"{countName} is negative.");
        return [.. guilds.Take(Math.Min(count, LongestList)).Select(guild => GuildRecords.Describe(call, guild))];
    }
}
