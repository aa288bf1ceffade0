using QvApiModels.Hero;
using QvApiModels.LogMq.Common.ClientLog;
using QvApiModels.Logs.ClientLog;

namespace QvSdk;

/// <summary>What requests need around a battle: the guard against a double call, the check of a deck, and the battle's reports. For the main thread.</summary>
public static partial class NetworkUtil
{
    private const string HeroNotOwned = "소지한 영웅을 못찾았습니다";
    private const string TraceLetters = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789";
    private const int TraceLength = 8;

    private static readonly HashSet<string> InFlight = [];

    /// <summary>Notes that an operation is under way; false if it already is.</summary>
    public static bool AddDupl(string methodName) => InFlight.Add(methodName);

    public static void DeleteDupl(string methodName) => InFlight.Remove(methodName);

    /// <summary>For a restart of the game: a call whose answer nobody waits for any more must not block its operation for good.</summary>
    public static void ClearDupl() => InFlight.Clear();

    /// <summary>Whether the player owns every hero of a deck.</summary>
    /// <param name="findOwned">The player's hero of a unit id, or null.</param>
    public static bool CreateApiValidate(IEnumerable<int>? heroIds, Func<int, HeroInventoryUnit?> findOwned) => Owned(heroIds ?? [], findOwned) != null;

    /// <summary>The report of a battle's start, with a new trace id; null when one of the heroes is not the player's.</summary>
    /// <param name="findOwned">The player's hero of a unit id, or null.</param>
    /// <param name="now">The server's time in Unix milliseconds.</param>
    public static LogInit? CreateLogInit(IEnumerable<int> heroIds, long helperId, Func<int, HeroInventoryUnit?> findOwned, IEnumerable<int>? fateLvIds, long now)
    {
        if (Owned(heroIds, findOwned) is not { } heroes)
        {
            return null;
        }

        return new LogInit
        {
            LogTraceId = Random.Shared.GetString(TraceLetters, TraceLength),
            RequestAt = now,
            Heroes = heroes.ConvertAll(ToInitHero),
            Fates = [.. fateLvIds ?? []],
            HelperId = helperId,
        };
    }

    private static List<HeroInventoryUnit>? Owned(IEnumerable<int> heroIds, Func<int, HeroInventoryUnit?> findOwned)
    {
        List<HeroInventoryUnit> heroes = [];
        foreach (int id in heroIds)
        {
            if (findOwned(id) is not { } hero)
            {
                Logger.Error(HeroNotOwned);
                return null;
            }

            heroes.Add(hero);
        }

        return heroes;
    }

    private static InitHero ToInitHero(HeroInventoryUnit hero) => new()
    {
        SlotId = hero.Id,
        MetaId = hero.UnitMetaId,
        Level = hero.Level,
        PromoteCount = hero.PromoteCount,
        SkillLevels = hero.SkillLevels?.ToArray(),
        EquipLevels = hero.EquipLevels?.ToArray(),
    };
}
