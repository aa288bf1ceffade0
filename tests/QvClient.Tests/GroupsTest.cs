/*
 * Calls the client's group methods by reflection and compares what arrives at a FakeServer with
 * the endpoint table. For each method, Sample makes the arguments, RowOf finds the table row, and
 * AssertSent rebuilds the expected verb, target and body members from that row. At the end the
 * rows reached must equal the whole table, so a new endpoint needs a method and a new method needs
 * a row. A second test looks at how the chat methods treat the list in the answer.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.Json.Nodes;
using QvApiModels.Endpoints;
using QvApiModels.Json;

namespace QvSdk.Tests;

/// <summary>The groups' methods against the table from which the server makes its routes.</summary>
public sealed class GroupsTest
{
    /// <summary>Methods whose row has another name, by the number of their parameters.</summary>
    private static readonly Dictionary<string, Endpoint> Renamed = new()
    {
        ["Auth.Login/1"] = AuthApi.UserList,
        ["Member.GetProfile/1"] = MemberApi.GetUserProfile,
        ["Chat.LatestMessageList/3"] = ChatApi.ListLatestMessage,
        ["Chat.MessageList/3"] = ChatApi.ListMessage,
        ["Mission.GetUserEventMissions/3"] = MissionApi.GetUserEventMissionsOfGroup,
        ["Helper.GetSeasonReward/2"] = HelperApi.GetSeasonRewards,
        ["Store.Purchase/4"] = StoreApi.PurchaseStock,
    };

    [Fact]
    public async Task Every_row_has_one_method_that_sends_each_argument_under_its_name()
    {
        using var server = new FakeServer();
        // An empty object is enough of an answer except for the login, which gets a Value.
        server.Answer = exchange => exchange.Reply(200, exchange.Target == AuthApi.Login.Path ? """{"Value":{}}""" : "{}");
        QvClient client = server.NewClient();
        List<Endpoint> called = [];
        // A property counts as a group only if an endpoint class matches its name, which leaves
        // out the client's other properties.
        foreach (PropertyInfo group in typeof(QvClient).GetProperties().Where(group => TableOf(group.Name) != null))
        {
            foreach (MethodInfo method in group.PropertyType.GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
            {
                ParameterInfo[] parameters = method.GetParameters();
                object[] values = [.. parameters.Select(parameter => Sample(parameter.ParameterType, parameter.Position + 1))];
                // Awaiting each call before the next makes the last recorded request the one that
                // belongs to this method.
                await (Task)method.Invoke(group.GetValue(client), values)!;

                called.Add(RowOf(group.Name, method));
                AssertSent(called[^1], server.Requests.Last(), [.. parameters.Select(parameter => parameter.Name!).Zip(values)]);
            }
        }

        // Both lists are sorted but keep duplicates, so a missing row and a row reached twice both
        // fail.
        Assert.Equal(EndpointTable.All.Select(row => row.ToString()).Order(), called.Select(row => row.ToString()).Order());
        Assert.Equal(called.Count, server.Requests.Count);
    }

    [Fact]
    public async Task The_latest_messages_are_cut_to_the_count_and_no_messages_are_an_empty_list()
    {
        using var server = new FakeServer();
        QvClient client = server.NewClient();
        // The server's default answer carries no Value, and the caller still gets a list instead
        // of null.
        Assert.Empty(await client.Chat.LatestMessageListAsync("guild", null, 2));

        server.Answer = exchange => exchange.Reply(200, """{"Value":{"Messages":[{"mid":"3"},{"mid":"2"},{"mid":"1"}]}}""");
        Assert.Equal(["3", "2"], (await client.Chat.LatestMessageListAsync("guild", null, 2)).Select(message => message.ChatMessageId));
        // Here the count is only passed on: three messages come back although two were asked for.
        Assert.Equal(3, (await client.Chat.MessageListAsync("guild", "4", 2)).Count);
    }

    /// <summary>
    /// Turns "Chat" into the type ChatApi in the namespace of Endpoint, or null if there is none.
    /// </summary>
    private static Type? TableOf(string group) => typeof(Endpoint).Assembly.GetType($"{typeof(Endpoint).Namespace}.{group}Api");

    private static Endpoint RowOf(string group, MethodInfo method)
    {
        string name = method.Name.Replace("Async", "", StringComparison.OrdinalIgnoreCase);
        // The parameter count in the key tells overloads apart. Without an entry in Renamed, the
        // row is the static field with the method's name less "Async"; a method with neither fails
        // here.
        return Renamed.GetValueOrDefault($"{group}.{name}/{method.GetParameters().Length}") ?? (Endpoint)TableOf(group)!.GetField(name)!.GetValue(null)!;
    }

    /// <summary>Never a default, and different for each place, so that a forgotten or swapped argument shows.</summary>
    private static object Sample(Type type, int place)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type.IsEnum)
        {
            return Enum.ToObject(type, 1);
        }

        if (type.IsPrimitive || type == typeof(string))
        {
            // Place 3 gives 103 for a number, "103" for a string and true for a bool.
            return Convert.ChangeType(100 + place, type, CultureInfo.InvariantCulture);
        }

        // Other types need a constructor without parameters. A list gets one element for the same
        // place, so a List of int at place 2 holds 102.
        object sample = Activator.CreateInstance(type)!;
        (sample as IList)?.Add(Sample(type.GenericTypeArguments[0], place));
        return sample;
    }

    private static void AssertSent(Endpoint row, Exchange sent, List<(string Name, object Value)> arguments)
    {
        // Names are matched without regard to case, since parameters and JSON members may be
        // spelled differently. A row without a body gives an empty object, so its arguments must
        // be in the path or query.
        JsonObject body = row.BodyType == typeof(Nothing) ? [] : JsonNode.Parse(sent.Body, new JsonNodeOptions { PropertyNameCaseInsensitive = true })!.AsObject();
        List<object> inPath = [];
        foreach ((string name, object value) in arguments)
        {
            bool inBody = body.TryGetPropertyValue(name == "pPublic" ? "Public" : name, out JsonNode? member);
            if (inBody)
            {
                // The row and name stand on both sides only to make a failure readable.
                Assert.Equal($"{row} {name}: {WireJson.ToText(value)}", $"{row} {name}: {member?.ToJsonString()}");
            }

            // An argument found in neither query nor body must be in the path. The event type of
            // ReceiveEventReward is the exception that goes into both.
            if (!row.Query.Contains(name) && (!inBody || (row == MissionApi.ReceiveEventReward && name == "eventType")))
            {
                inPath.Add(value);
            }
        }

        string query = string.Join('&', row.Query.Select(name => $"{name}={arguments.Single(argument => argument.Name == name).Value}"));
        // Placeholders are filled in the order of the method's parameters, the query in the order
        // of the row.
        string target = string.Format(CultureInfo.InvariantCulture, row.Path, [.. inPath]) + (query.Length > 0 ? "?" + query : "");
        Assert.Equal($"{row.Verb} {target}", $"{sent.Verb} {sent.Target}");

        bool dropsOne = row == GuildApi.CheckGuildUser || row == ChatApi.ListLatestMessage;
        // Format ignores surplus values, so a lost argument would go unnoticed without this count.
        // The two named rows must have exactly one argument more than placeholders.
        Assert.True(inPath.Count == row.Path.AsSpan().Count('{') + (dropsOne ? 1 : 0), $"{row} loses an argument.");
    }
}
