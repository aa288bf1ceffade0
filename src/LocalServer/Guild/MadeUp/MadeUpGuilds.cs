using LocalServer.Guild.Wars;
using LocalServer.People;
using QvApiModels.Guild.Enums;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using GuildJoinType = QvApiModels.Guild.Enums.GuildJoinType;

namespace LocalServer.Guild.MadeUp;

/// <summary>
/// The guilds that are there before any player founds one, the strongest first. Ten of them share each stretch of the crowd, so that every
/// guild has stronger and weaker members, all of its own language; the people whom none takes are free to join the guilds of real players.
/// </summary>
internal sealed class MadeUpGuilds
{
    public const int PerTier = 10;

    /// <summary>In the order of the guild languages.</summary>
    private static readonly Tongue[] Languages = [.. Tongues.All.DistinctBy(tongue => tongue.Guilds)];

    private static readonly int Count = Languages.Length * GuildWords.NamesPerLanguage;

    private readonly Dictionary<long, long> _guildIdOfUser;

    private MadeUpGuilds(MetaTableService tables)
    {
        All = [.. Enumerable.Range(1, Count).Select(id => Furnish(tables, new Lodge(), id))];
        _guildIdOfUser = All.SelectMany(guild => guild.Members.Select(member => (member.UserId, guild.Id))).ToDictionary();
    }

    /// <summary>As they are without real players.</summary>
    public IReadOnlyList<Lodge> All { get; }

    public static MadeUpGuilds Of(Call call) => call.Derived(static tables => new MadeUpGuilds(tables));

    public static bool Has(long guildId) => guildId >= 1 && guildId <= Count;

    public Lodge? Find(long guildId) => Has(guildId) ? All[(int)guildId - 1] : null;

    public long? GuildIdOf(long userId) => _guildIdOfUser.TryGetValue(userId, out long guildId) ? guildId : null;

    /// <summary>What the people of a guild speak, made up or not.</summary>
    public static Tongue TongueOf(Lodge guild) => Languages[guild.Language];

    /// <summary>The places in the crowd of all who sit in one.</summary>
    public static IEnumerable<int> PlacesOfMembers(MetaTableService tables) => new MadeUpGuilds(tables)._guildIdOfUser.Keys.Select(Crowd.PlaceOf);

    /// <summary>As they are beside the guilds of real players, only to be read.</summary>
    public static IEnumerable<Lodge> Present(Call call) => Of(call).All.Select(guild => Present(call, guild.Id));

    public static Lodge Present(Call call, long guildId)
    {
        Lodge guild = Of(call).Find(guildId)!;
        return guild.Members.Exists(member => Lodges.IdOfUser(call, member.UserId) != guildId) ? Furnish(call, new Lodge(), guildId) : guild;
    }

    /// <summary>
    /// Makes an empty record into the made-up guild of this id. People whom an update has seated in it, but who stay with a real player, are left out,
    /// as long as enough remain for a war.
    /// </summary>
    public static Lodge Furnish(Call call, Lodge guild, long guildId)
    {
        Furnish(call.Tables, guild, guildId);
        int spare = guild.Members.Count - WarRules.Of(call).LeastMembers;
        List<Lodge.Member> elsewhere = [.. guild.Members.Where(member => Lodges.IdOfUser(call, member.UserId) != guildId).Take(spare)];
        guild.Members.RemoveAll(elsewhere.Contains);
        guild.Members[0].Grade = GuildUserGrade.MANAGER;
        return guild;
    }

    private static Lodge Furnish(MetaTableService tables, Lodge guild, long guildId)
    {
        int place = (int)guildId - 1, languages = Languages.Length;
        int tiersBelow = (Count - 1 - place) / PerTier;
        var dice = new SeededDice("guild", guildId);
        GuildWords words = Languages[place % languages].Guilds;
        IReadOnlyList<GuildMarkData> marks = tables.GuildMarkRepository.GetValues();
        IReadOnlyList<GuildRestrictPowerData> powers = tables.GuildRestrictPowerRepository.GetValues();

        int pride = (Count - 1 - place) / languages;
        guild.Id = guildId;
        guild.Name = words.Names[pride];
        guild.Intro = words.Intros[pride];
        guild.Notice = dice.Pick(words.Notices);
        guild.MarkId = marks[place % marks.Count].Id;
        guild.JoinType = pride % 4 == 3 ? GuildJoinType.GRANT : GuildJoinType.AUTO;
        guild.RequiredPower = powers[Math.Clamp(tiersBelow - dice.Between(3, 4), 0, powers.Count - 1)].GuildRestrictPower;
        guild.Language = place % languages;
        guild.IsPublic = true;
        guild.Members = MembersOf(place, tables.ConstantRepository.GetInt(ConstantKeys.MaxGuildMember), dice);
        return guild;
    }

    /// <summary>The guilds of a tier that draw from the same names take turns. Some people are always left for real players.</summary>
    private static List<Lodge.Member> MembersOf(int place, int seats, Dice dice)
    {
        Tongue tongue = Languages[place % Languages.Length];
        int stretch = Crowd.Size / Count * PerTier, firstGuild = place / PerTier * PerTier;
        List<int> rivals = [.. Enumerable.Range(firstGuild, PerTier).Where(guild => Languages[guild % Languages.Length].Names == tongue.Names)];
        List<int> candidates = [.. Nicknames.PlacesOf(tongue).Where(person => person / stretch == place / PerTier)
            .Where((_, turn) => rivals[turn % rivals.Count] == place)];
        int wanted = Math.Min(dice.Between(seats * 7 / 10, seats * 9 / 10), candidates.Count * 9 / 10);
        return [.. dice.Shuffled(candidates).Take(wanted).Order().Select((person, index) => new Lodge.Member { UserId = Crowd.IdOf(person), Grade = GradeOf(index) })];

        static GuildUserGrade GradeOf(int index) => index switch
        {
            0 => GuildUserGrade.MANAGER,
            1 or 3 => GuildUserGrade.COMMANDER,
            _ => GuildUserGrade.CREW,
        };
    }
}
