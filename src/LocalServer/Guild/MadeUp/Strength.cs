using LocalServer.People;

namespace LocalServer.Guild.MadeUp;

/// <summary>The power of whole guilds. One made-up player stands in for their neighbours, so that comparing all guilds does not make up the whole crowd.</summary>
internal static class Strength
{
    private const int Neighbours = 25;

    public static long Of(Call call, Lodge guild) => guild.Members.Sum(member => (long)Of(call, member.UserId));

    public static int Of(Call call, long userId) => Crowd.Has(userId)
        ? call.People.MadeUp((Crowd.PlaceOf(userId) / Neighbours * Neighbours) + (Neighbours / 2)).Power
        : call.People.Get(userId).Power;
}
