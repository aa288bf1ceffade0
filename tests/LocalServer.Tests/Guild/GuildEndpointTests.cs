using System.Text;
using LocalServer.People;
using QvApiModels.Achievement;
using QvApiModels.Endpoints;
using QvMetaTable.Defines;

namespace LocalServer.Tests.Guild;

/// <summary>What holds for the guild's endpoints as a whole.</summary>
public sealed class GuildEndpointTests
{
    /// <summary>A missing route fails the request, and a rule that crashes fails the server's end.</summary>
    [Fact]
    public async Task Every_endpoint_answers_empty_bodies_and_wild_ids_from_anybody()
    {
        await using TestServer server = await TestServer.Start(GuildSteps.CycleStart);
        TestPlayer[] askers = [await server.NewRecruit(), await server.NewMember(), (await server.NewGuild()).Manager];
        server.Clock.Advance(TimeSpan.FromHours(30));
        Endpoint[] endpoints = [.. EndpointTable.All.Where(endpoint => endpoint.Path.StartsWith("/guild/", StringComparison.Ordinal))];
        Assert.NotEmpty(endpoints);

        foreach (Endpoint endpoint in endpoints.OrderBy(endpoint => endpoint == GuildApi.WithdrawUser))
        {
            byte[]? body = endpoint.BodyType == typeof(Nothing) ? null : Encoding.UTF8.GetBytes($$"""{"TransactionId":"{{Guid.NewGuid()}}"}""");
            foreach (TestPlayer asker in askers)
            {
                foreach (long wild in new[] { -1, 0, long.MaxValue })
                    Assert.Contains("ResultCode", await asker.Raw(endpoint, body, wild, wild));
            }
        }
    }

    [Fact]
    public async Task A_profile_names_the_guild_and_an_erased_account_leaves_it()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer founder, long guildId) = await server.NewGuild(isPublic: false);
        TestPlayer heir = await server.NewMember(guildId);
        var shown = (await heir.Ask(GuildApi.GetGuild, guildId)).Guild!;
        Assert.Equal(shown.Name, RecordsOf(founder.Id)[UserLogType.Guild].StrVal1);

        var veteran = (await heir.Ask(GuildApi.ListGuildUser, 1)).Members![0];
        Assert.NotEmpty(veteran.SeasonRecordList!);
        long master = veteran.UserId;
        Assert.True(Crowd.Has(master) && RecordsOf(master)[UserLogType.GuildRaid].NumVal1 > 0);

        server.Inside(call =>
        {
            call.Realm.Routes.OnErased.ForEach(listener => listener(call.FindPlayer(founder.Id)!));
            return 0;
        });
        var remaining = Assert.Single((await heir.Ask(GuildApi.ListGuildUser, guildId)).Members!);
        Assert.Equal((heir.Id, QvApiModels.Guild.Enums.GuildUserGrade.MANAGER), (remaining.UserId, remaining.Grade));

        Dictionary<UserLogType, UserLog> RecordsOf(long userId) => heir.Look(asker =>
        {
            var records = new Dictionary<UserLogType, UserLog>();
            asker.Call.Realm.Routes.ProfileRecords.ForEach(write => write(asker.Call, asker.Call.People.Get(userId), records));
            return records;
        });
    }
}
