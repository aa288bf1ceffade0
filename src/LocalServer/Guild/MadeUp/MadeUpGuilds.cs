using LocalServer.People;
using QvApiModels.Guild.Enums;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using GuildJoinType = QvApiModels.Guild.Enums.GuildJoinType;

namespace LocalServer.Guild.MadeUp;

/// <summary>
/// The guilds that are there before any player founds one, the strongest first. Ten of them share each stretch of the crowd, so that every
/// guild has stronger and weaker members; the people whom none takes are free to join the guilds of real players.
/// </summary>
internal sealed class MadeUpGuilds
{
    public const int PerTier = 10;

    /// <summary>In the order of the guild languages.</summary>
    private static readonly GuildWords[] Words = [.. Tongues.All.Select(tongue => tongue.Guilds).Distinct()];

    private static readonly int Count = Words.Length * GuildWords.NamesPerLanguage;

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

    /// <summary>The places in the crowd of all who sit in one.</summary>
    public static IEnumerable<int> PlacesOfMembers(MetaTableService tables) => new MadeUpGuilds(tables)._guildIdOfUser.Keys.Select(Crowd.PlaceOf);

    /// <summary>Makes an empty record into the made-up guild of this id.</summary>
    public static Lodge Furnish(MetaTableService tables, Lodge guild, long guildId)
    {
        int place = (int)guildId - 1, languages = Words.Length;
        int tiersBelow = (Count - 1 - place) / PerTier;
        var dice = new SeededDice("guild", guildId);
        GuildWords words = Words[place % languages];
        IReadOnlyList<GuildMarkData> marks = tables.GuildMarkRepository.GetValues();
        IReadOnlyList<GuildRestrictPowerData> powers = tables.GuildRestrictPowerRepository.GetValues();

        // Names and introductions are listed from the humblest to the proudest.
        int pride = (Count - 1 - place) / languages;
        guild.Id = guildId;
        guild.Name = words.Names[pride];
        guild.Intro = words.Intros[Math.Clamp((pride * words.Intros.Length / words.Names.Length) + dice.Between(-1, 1), 0, words.Intros.Length - 1)];
        guild.Notice = dice.Pick(words.Notices);
        guild.MarkId = marks[place % marks.Count].Id;
        guild.JoinType = pride % 4 == 3 ? GuildJoinType.GRANT : GuildJoinType.AUTO;
        guild.RequiredPower = powers[Math.Clamp(tiersBelow - dice.Between(3, 4), 0, powers.Count - 1)].GuildRestrictPower;
        guild.Language = place % languages;
        guild.IsPublic = true;
        guild.Members = MembersOf(place, tables.ConstantRepository.GetInt(ConstantKeys.MaxGuildMember), dice);
        return guild;
    }

    private static List<Lodge.Member> MembersOf(int place, int seats, Dice dice)
    {
        int candidates = Crowd.Size / Count, first = (place / PerTier * PerTier * candidates) + (place % PerTier);
        IEnumerable<int> chosen = dice.Shuffled(Enumerable.Range(0, candidates)).Take(dice.Between(seats * 3 / 5, seats * 9 / 10)).Order();
        return [.. chosen.Select((candidate, index) => new Lodge.Member { UserId = Crowd.IdOf(first + (candidate * PerTier)), Grade = GradeOf(index) })];

        static GuildUserGrade GradeOf(int index) => index switch
        {
            0 => GuildUserGrade.MANAGER,
            1 or 3 => GuildUserGrade.COMMANDER,
            _ => GuildUserGrade.CREW,
        };
    }
}
