using LocalServer.People;

namespace LocalServer.Guild.MadeUp;

/// <summary>
/// The power of whole guilds. One made-up player stands in for their neighbours, so that comparing all guilds does not make up the whole crowd:
/// a member for the members, who have come farther than others.
/// </summary>
internal static class Strength
{
    private const int Neighbours = 25;

    public static long Of(Call call, Lodge guild) => guild.Members.Sum(member => (long)Of(call, member.UserId));

    public static int Of(Call call, long userId) => call.People.Get(Crowd.Has(userId) ? ExampleOf(call, Crowd.PlaceOf(userId)) : userId).Power;

    private static long ExampleOf(Call call, int place)
    {
        var guilds = MadeUpGuilds.Of(call);
        bool isMember = IsMember(Crowd.IdOf(place));
        return Enumerable.Range(Neighbours / 2, Neighbours).Select(step => Crowd.IdOf((place / Neighbours * Neighbours) + (step % Neighbours)))
            .First(userId => IsMember(userId) == isMember);

        bool IsMember(long userId) => guilds.GuildIdOf(userId) != null;
    }
}
