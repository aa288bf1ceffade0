using LocalServer.Hosting;
using LocalServer.People;
using QvApiModels.Achievement;
using QvApiModels.Endpoints;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer;

/// <summary>Where features say which endpoints they answer, and what they want to hear of one another.</summary>
internal sealed class Routes
{
    public Router Router { get; } = new();

    /// <summary>Run for everything that a player does or reaches, inside the call that caused it.</summary>
    public List<Action<Player, Deed>> OnDeed { get; } = [];

    /// <summary>Run before the postbox is looked at: the time to send what has become due, such as a season's reward.</summary>
    public List<Action<Player>> OnPostboxOpened { get; } = [];

    /// <summary>Run before an account is deleted for good: the time to take it out of what is shared, such as a guild.</summary>
    public List<Action<Player>> OnErased { get; } = [];

    /// <summary>What features add to a buff of the whole account, beside the fates.</summary>
    public List<Func<Player, GlobalBuffType, float>> Buffs { get; } = [];

    /// <summary>What features add to the cap and to each periodic refill of the energy with this id.</summary>
    public List<Func<Player, int, int>> ExtraEnergy { get; } = [];

    /// <summary>Each gives the time in which the event with this id runs for the player now, or null. Its pass is sold just as long.</summary>
    public List<Func<Player, int, Period?>> EventPeriods { get; } = [];

    /// <summary>
    /// Each hears of a pass that was paid at this time, and says whether it has let it hold in a run that has ended since then: its report came late.
    /// </summary>
    public List<Func<Player, PackageShopData, long, bool>> LatePasses { get; } = [];

    /// <summary>Each gives the result code with which it forbids resetting the hero in this slot, or 0.</summary>
    public List<Func<Player, long, int>> HeroResetVetoes { get; } = [];

    /// <summary>Each writes its lines into the list of records on a real or made-up player's profile.</summary>
    public List<Action<Call, Person, Dictionary<UserLogType, UserLog>>> ProfileRecords { get; } = [];

    public static Routes OfAllFeatures()
    {
        var routes = new Routes();
        IEnumerable<Type> features = typeof(Routes).Assembly.GetTypes().Where(type => type.IsClass && type.IsAssignableTo(typeof(IFeature)));
        foreach (Type feature in features.OrderBy(type => type.FullName, StringComparer.Ordinal))
            ((IFeature)Activator.CreateInstance(feature)!).Map(routes);
        return routes;
    }

    public Route Map<TBody, TAnswer>(Endpoint<TBody, TAnswer> endpoint, Func<Call, TBody, TAnswer> answer) =>
        Router.Add(new TypedRoute<TBody, TAnswer>(endpoint, answer));

    public Route Map<TAnswer>(Endpoint<Nothing, TAnswer> endpoint, Func<Call, TAnswer> answer) => Map(endpoint, (call, _) => answer(call));

    public Route Map<TBody>(Endpoint<TBody, Nothing> endpoint, Action<Call, TBody> act) => Map(endpoint, (call, body) =>
    {
        act(call, body);
        return default(Nothing);
    });

    public Route Map(Endpoint<Nothing, Nothing> endpoint, Action<Call> act) => Map(endpoint, (Call call, Nothing _) => act(call));
}
