using System.Collections;
using System.Reflection;
using System.Text.Json;
using LocalServer.Inventory;
using LocalServer.Tests.Campaign;
using LocalServer.Tests.Guild;
using QvApiModels;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Json;

namespace LocalServer.Tests.Hosting;

/// <summary>What must hold for all rows of the endpoint table.</summary>
public sealed class EveryEndpointTests
{
    private const int Rounds = 12;

    /// <summary>Nonsense, borders, and ids that mean something somewhere: slots, players, stages, heroes, goods.</summary>
    private static readonly long[] Numbers =
        [0, 0, 1, 1, 1, 2, 3, 5, 10, -1, 100, int.MaxValue, int.MinValue, long.MaxValue, 10_001, 10_002, 1_000_000_007, 1005, 2000001, 2100001, 9100000];

    private static readonly string?[] Texts = [null, "", "x", "Lamplight", "'; DROP TABLE document; --", "../../players.db", "{0}", new('가', 500)];

    [Fact]
    public async Task Each_has_a_rule_and_wants_a_session()
    {
        await using TestServer server = await TestServer.Start();
        Assert.Empty(EndpointTable.All.Except(server.Server.Realm.Routes.Router.All.Select(route => route.Endpoint)));

        var stranger = new TestPlayer(server) { SessionId = "guessed" };
        foreach (Endpoint endpoint in EndpointTable.All.Except([AuthApi.Login, AuthApi.UserList]))
            Assert.Equal($"{endpoint}: {QvErrorCode.ECA_INVALID_SESSIONID}", $"{endpoint}: {CodeOf(await stranger.Raw(endpoint, BodyOf(endpoint, null), 1, 1, 1, 1))}");
    }

    /// <summary>A crash of a rule or unbalanced books fail the test when its server stops.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    [InlineData(true, 1)]       // the date of a computer without a battery: before the first week and the first season
    public async Task No_request_crashes_a_rule(bool isVeteran, int? dayOf1970 = null)
    {
        await using TestServer server = await TestServer.Start(dayOf1970 is { } day ? DateTimeOffset.UnixEpoch.AddDays(day) : null);
        TestPlayer player = await server.NewPlayer();
        await server.NewPlayer();
        if (isVeteran)
        {
            player.SkipTo(CampaignSteps.LastStage);
            player.Arrange(inside => inside.Grant(TransactionReason.Test,
                Goods.UserExp(100_000), Goods.Currency(Currencies.Gold, 10_000_000), Goods.Currency(Currencies.FreeDiamonds, 1_000_000)));
            await player.Send(GuildApi.CreateGuild, GuildSteps.Founding("Fuzzers"));
        }

        var dice = new SeededDice(Environment.GetEnvironmentVariable("FUZZ_SEED") ?? "", isVeteran ? 1 : 0);
        Endpoint[] endings = [AuthApi.Logout, MemberApi.Unregister, GuildApi.WithdrawUser, GuildApi.DestroyGuild];
        for (int round = 0; round < Rounds; round++)
        {
            foreach (Endpoint endpoint in dice.Shuffled(EndpointTable.All.Except(endings)))
            {
                object?[] arguments = [.. Enumerable.Range(0, 5).Select(_ => dice.Happens(0.9) ? dice.Pick(Numbers) : (object)dice.Pick<string>(["x", "True", "Normal"]))];
                await player.Raw(endpoint, BodyOf(endpoint, round == 0 ? null : dice), arguments);
            }

            server.Clock.Advance(TimeSpan.FromHours(dice.Between(1, 200)));
        }
    }

    private static int CodeOf(string envelope) => JsonSerializer.Deserialize<QvResponse>(envelope, WireJson.Options)!.ResultCode;

    /// <summary>Without dice, a record with nothing in it but its transaction id.</summary>
    private static byte[]? BodyOf(Endpoint endpoint, Dice? dice)
    {
        if (endpoint.BodyType == typeof(Nothing)) return null;
        object body = dice == null ? Activator.CreateInstance(endpoint.BodyType)! : Record(endpoint.BodyType, dice, depth: 0);
        if (body is ITransactional) endpoint.BodyType.GetProperty(nameof(ITransactional.TransactionId))!.SetValue(body, Guid.NewGuid().ToString());
        return JsonSerializer.SerializeToUtf8Bytes(body, endpoint.BodyType, WireJson.Options);
    }

    private static object Record(Type type, Dice dice, int depth)
    {
        object record = Activator.CreateInstance(type)!;
        foreach (PropertyInfo member in type.GetProperties().Where(member => member.CanWrite)) member.SetValue(record, Value(member.PropertyType, dice, depth));
        return record;
    }

    private static object? Value(Type type, Dice dice, int depth)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return dice.Pick(Texts);
        if (type == typeof(bool)) return dice.Happens(0.5);
        if (type == typeof(long)) return dice.Pick(Numbers);
        if (type == typeof(int)) return unchecked((int)dice.Pick(Numbers));
        if (type.IsEnum) return Enum.ToObject(type, dice.Between(-1, 15));
        if (type.IsValueType || type.IsArray || type == typeof(object) || depth > 3 || dice.Happens(0.15)) return null;
        if (type == typeof(List<long>) && dice.Happens(0.6)) return new List<long> { 1, 3, 5, 7, 9 };    // a newcomer's five heroes
        if (!type.IsAssignableTo(typeof(IList))) return type.IsGenericType ? null : Record(type, dice, depth + 1);
        var list = (IList)Activator.CreateInstance(type)!;
        Type element = type.GenericTypeArguments[0];
        for (int left = dice.Pick<int>([0, 1, 2, 5, 6]); left > 0; left--)
            list.Add(Value(element, dice, depth + 1) ?? (element.IsValueType ? Activator.CreateInstance(element) : null));
        return list;
    }
}
