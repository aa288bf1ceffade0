using LocalServer.Advent;
using LocalServer.Campaign;
using LocalServer.Chat;
using LocalServer.Guild;
using LocalServer.Guild.MadeUp;
using LocalServer.League.Honor;
using LocalServer.League.Tiers;
using LocalServer.People;
using LocalServer.Tests.League;
using LocalServer.Tower;
using QvApiModels.Achievement;
using QvApiModels.Endpoints;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Tests.People;

public sealed class CrowdTests
{
    [Fact]
    public async Task Made_up_players_have_names_of_their_own_and_full_troops_and_grow()
    {
        await using TestServer server = await TestServer.Start();
        await server.NewPlayer();
        List<Person> before = Everybody(server);
        server.Clock.Advance(TimeSpan.FromDays(100));
        List<Person> after = Everybody(server);

        Assert.Equal(Crowd.Size, before.DistinctBy(person => person.Nickname).Count());
        Assert.All(before, person => Assert.Equal(5, person.Best.Count));
        Assert.All(before.Zip(after), both => Assert.True(both.First.Power <= both.Second.Power && both.First.Nickname == both.Second.Nickname));
        Assert.True(after[0].Power > before[0].Power);
    }

    /// <summary>Friends, rivals and mates are known by their names: an update may add some, but must leave these where they are.</summary>
    [Fact]
    public async Task Nobody_is_called_otherwise_after_an_update()
    {
        await using TestServer server = await TestServer.Start();
        Assert.Equal(["もちねこ", "배고픈인절미", "花生兔子"], ((int[])[0, 1000, Crowd.Size - 1]).Select(Nicknames.Of));
        Assert.Equal(["꺼지지않는불", "干饭小分队"], server.Inside(call => ((long[])[1, 80]).Select(id => Lodges.Get(call, id).Name).ToArray()));
    }

    [Fact]
    public async Task Guilds_speak_one_language_and_have_room()
    {
        await using TestServer server = await TestServer.Start();
        Assert.All(server.Inside(static call => Lodges.All(call)), static guild =>
        {
            Assert.InRange(guild.Members.Count, 6, 18);
            Assert.All(guild.Members, member => Assert.True(Nicknames.Suits(Crowd.PlaceOf(member.UserId), MadeUpGuilds.TongueOf(guild)), guild.Name));
        });
        Assert.Equal(80, server.Inside(static call => Lodges.All(call)).DistinctBy(static guild => guild.Intro).Count());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(100)]
    public async Task Each_ranking_is_led_by_somebody_else(int age)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        server.Clock.Advance(TimeSpan.FromDays(age));

        long[] leaders =
        [
            (await player.Ask(CampaignApi.GetRanks)).Ranks![0].UserId,
            (await player.Ask(HeroApi.GetRanks)).GrowthRanks![0].UserId,
            (await player.Ask(LeagueApi.GetRankingUsers)).RankingUsers![0].UserId,
        ];

        Assert.Equal(3, leaders.Distinct().Count());
    }

    /// <summary>What a curious player finds where: nobody may stand there who could not have come so far.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(8)]
    [InlineData(200)]
    public async Task Nobody_is_met_where_they_could_not_be_yet(int age)
    {
        await using TestServer server = await TestServer.Start(LeagueSteps.Monday);
        await server.NewPlayer();
        server.Clock.Advance(TimeSpan.FromDays(age));
        server.Inside(call =>
        {
            (ContentsType Feature, IEnumerable<long> People)[] places =
            [
                (ContentsType.Guild, Lodges.All(call).SelectMany(guild => guild.Members).Select(member => member.UserId)),
                (ContentsType.LeagueWar, HonorSeason.Now(call).League.Ranking.Top(Crowd.Size).Select(entry => entry.UserId)),
                (ContentsType.LeagueWar, Enumerable.Range(0, Crowd.Size).Where(place => Careers.MadeUpWins(call, place) > 0).Select(Crowd.IdOf)),
                (ContentsType.ChallengeTower, new TowerSeason(call, TowerSeason.Current(call).Number - 1).Rank().Top(Crowd.Size).Select(entry => entry.UserId)),
                (ContentsType.Advent, new AdventStandings(call, new AdventSeason(call, AdventSeason.Latest(call).Number - 1)).Top(Crowd.Size).Select(row => row.UserId)),
                (ContentsType.Chat, new ChatRoom(call, "local-EN-1").Messages.Select(message => message.UserId)),
            ];
            foreach ((ContentsType feature, IEnumerable<long> people) in places)
            {
                Assert.NotEmpty(people);
                Assert.All(people, userId => Assert.True(CampaignProgress.Of(call, Crowd.PlaceOf(userId), age).HasOpened(feature), $"{feature}: {Nicknames.Of(Crowd.PlaceOf(userId))}"));
            }

            return 0;
        });
    }

    /// <summary>Whoever opens a profile reads what somebody has done right below the title that they wear for it.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(200)]
    public async Task Nobody_wears_what_their_own_profile_denies(int age)
    {
        await using TestServer server = await TestServer.Start();
        await server.NewPlayer();
        server.Clock.Advance(TimeSpan.FromDays(age));
        server.Inside(call =>
        {
            foreach (Person person in Enumerable.Range(0, Nicknames.Count).Select(call.People.MadeUp))
            {
                var profile = new Dictionary<UserLogType, UserLog>();
                call.Realm.Routes.ProfileRecords.ForEach(write => write(call, person, profile));
                ProfileItemData[] marks =
                [
                    call.Tables.UserFrameRepository.GetOrThrow(person.Account.FrameId),
                    call.Tables.UserTitleRepository.GetOrThrow(person.Account.TitleId),
                    call.Tables.UserFlagRepository.GetOrThrow(person.Account.FlagId),
                ];
                Assert.All(marks, mark => Assert.True(mark.QuestObjectType switch
                {
                    QuestObject.LeagueWarWin => Tells(UserLogType.LeagueWar, mark),
                    QuestObject.GuildWarWin => Tells(UserLogType.GuildWar, mark),
                    QuestObject.SkyIslandClear => Tells(UserLogType.SkyIsland, mark),
                    QuestObject.ExpeditionCompletion => Tells(UserLogType.Expedition, mark),
                    QuestObject.GuildJoin or QuestObject.GuildAttendance => profile.ContainsKey(UserLogType.Guild),
                    _ => true,
                }, $"{person.Nickname}: {mark.InformationStringId}"));

                bool Tells(UserLogType deed, ProfileItemData mark) => profile.GetValueOrDefault(deed)?.NumVal1 >= mark.QuestObjectValue;
            }

            return 0;
        });
    }

    [Theory]
    [InlineData(5000)]
    [InlineData(7500)]
    [InlineData(10_000)]
    public async Task Opponents_are_near_the_players_strength(int power)
    {
        await using TestServer server = await TestServer.Start();
        await server.NewPlayer();

        List<Person> opponents = server.Inside(call => call.People.Near(power, 10, ContentsType.LeagueWar, new SeededDice("test")));

        Assert.Equal(10, opponents.DistinctBy(person => person.UserId).Count());

        // Where the league has just opened, few are about.
        Assert.All(opponents, person => Assert.InRange(person.Power, power * 0.7, power * 1.45));
    }

    private static List<Person> Everybody(TestServer server) => server.Inside(call => Enumerable.Range(0, Crowd.Size).Select(call.People.MadeUp).ToList());
}
