using System.Text.Json.Nodes;

namespace LocalServer.Storage;

/// <summary>
/// Brings a file of any earlier version up to date. Steps are only ever added: players' files have run the old ones. A renamed or removed
/// property of a stored class needs a <see cref="Rewrite"/>; a new one does not, it begins with its default.
/// </summary>
internal static class Migrations
{
    private static readonly Action<Database>[] Steps =
    [
        Sql("""
            CREATE TABLE document (kind TEXT NOT NULL, key TEXT NOT NULL, json BLOB NOT NULL, PRIMARY KEY (kind, key));
            CREATE TABLE answer (
                player INTEGER NOT NULL, endpoint TEXT NOT NULL, transaction_id TEXT NOT NULL, at INTEGER NOT NULL, body BLOB NOT NULL,
                PRIMARY KEY (player, endpoint, transaction_id));
            CREATE TABLE ledger (
                player INTEGER NOT NULL, at INTEGER NOT NULL, reason INTEGER NOT NULL, type INTEGER NOT NULL, meta_id INTEGER NOT NULL,
                change INTEGER NOT NULL);
            """),
        Sql("""
            CREATE TABLE clock (game INTEGER NOT NULL, machine INTEGER NOT NULL);
            INSERT INTO clock VALUES (0, 0);
            """),
        // One package can be ordered again before its first payment is reported.
        Rewrite("PackageState", static state => EachToList(state["Orders"])),
        // Several recently used decks are offered.
        Rewrite("BattleState", static state => EachToList(state["Decks"])),
        Rewrite("RaidBattle", static state =>
        {
            state["Reports"] = state["HasReported"]!.GetValue<bool>() ? 1 : 0;
            state.Remove("HasReported");
        }),
        Sql("ALTER TABLE clock ADD COLUMN before_leap INTEGER NOT NULL DEFAULT 0"),
        Rewrite("AdventProgress", static state =>
        {
            state["FieldDecks"] = state["FieldDeck"] is { } deck ? new JsonArray(deck.DeepClone()) : new JsonArray();
            state.Remove("FieldDeck");
        }),
        // A repeated continue is known by its action, no longer by its time.
        Rewrite("BattleState", static state =>
        {
            foreach ((_, JsonNode? ticket) in state["Tickets"]!.AsObject()) ticket!.AsObject().Remove("ContinuedAt");
        }),
        // So is a repeated start of a battle.
        Rewrite("RaidBattle", static state => state.Remove("StartedAt")),
        Rewrite("BattleState", static state =>
        {
            foreach ((_, JsonNode? ticket) in state["Tickets"]!.AsObject()) ticket!.AsObject().Remove("BegunAt");
        }),
        // A score is believed by the time that its play took. One that was under way begins anew.
        Rewrite("ContestState", static state => state.Remove("IsPlaying")),
        // Two parades can be in town, and the stall for ancient coins belongs to neither.
        Rewrite("AdventProgress", static state =>
        {
            JsonNode season = state["Season"]!.DeepClone();
            state["RestockedSeason"] = season["Number"]?.DeepClone() ?? 0;
            state["CoinPurchases"] = season["Purchases"]?.DeepClone() ?? new JsonObject();
            state["Seasons"] = new JsonArray(season);
            state.Remove("Season");
        }),
        // A payment is settled by the order that was made before it.
        Rewrite("PackageState", static state =>
        {
            foreach ((_, JsonNode? orders) in state["Orders"]!.AsObject())
                for (int i = 0; i < orders!.AsArray().Count; i++) orders[i] = new JsonObject { ["Products"] = orders[i]!.DeepClone() };
        }),
        Together(
            // The season that runs and the one before are alike.
            Rewrite("SeasonState", static state =>
            {
                JsonObject? previous = state["Previous"]?.DeepClone().AsObject();
                state["Current"] = SeasonRunOf(state);
                state["Previous"] = previous == null ? null : SeasonRunOf(previous);
            }),
            // What is paid for by the day outlasts its package, of which there had been these two.
            Rewrite("PackageState", static state =>
            {
                const int Days = 30;
                foreach ((string package, JsonNode? subscription) in state["Subscriptions"]!.AsObject())
                {
                    (subscription!["CurrencyId"], subscription["Amount"]) = (9100005, package == "1014" ? 60 : 130);
                    int lastDay = Calendar.DayOf((long)subscription["ExpiryAt"]!) - 1, lastTaken = Calendar.DayOf((long)subscription["ReceiveAt"]!);
                    subscription["PartsLeft"] ??= Math.Clamp(lastDay - lastTaken, 0, Days);
                }
            })),
    ];

    public static int Newest => Steps.Length;

    public static void Apply(Database database)
    {
        for (int next = database.Version; next < Steps.Length; next++)
        {
            Steps[next](database);
            database.Version = next + 1;
        }
    }

    private static Action<Database> Sql(string sql) => database => database.Run(sql);

    /// <summary>What one update changes is one step.</summary>
    private static Action<Database> Together(params Action<Database>[] changes) => database => Array.ForEach(changes, change => change(database));

    /// <summary>Changes every document of this kind, which is the name that its class had at the time.</summary>
    private static Action<Database> Rewrite(string kind, Action<JsonObject> change) => database => database.Rewrite(kind, change);

    /// <summary>Takes out what now belongs to the run.</summary>
    private static JsonObject SeasonRunOf(JsonObject state)
    {
        var run = new JsonObject();
        foreach (string name in new[] { "Number", "RowId", "Track", "RepeatPoints", "RepeatsWithoutPass", "SeasonGoals" })
            if (state.Remove(name, out JsonNode? value)) run[name] = value;
        return run;
    }

    /// <summary>Where a map had one value for each key, it now has a list.</summary>
    private static void EachToList(JsonNode? map)
    {
        foreach ((string key, JsonNode? value) in map!.AsObject().ToList()) map[key] = new JsonArray(value!.DeepClone());
    }
}
