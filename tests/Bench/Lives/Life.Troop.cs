using LocalServer;
using LocalServer.Heroes;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Bench.Lives;

/// <content>Whom he raises and whom he takes along: one of each colour, and among them somebody who heals and somebody who guards.</content>
internal sealed partial class Life
{
    private static readonly ClassType[] Carers = [ClassType.Supporter, ClassType.Defender];

    /// <summary>The strongest of each colour.</summary>
    /// <param name="isCareful">Whoever has just lost takes carers along, even if others are stronger.</param>
    private List<HeroInventoryUnitWithCostume> Troop(bool isCareful = false) => _server.Look(player =>
    {
        var troop = OneOfEachColor(player, static hero => hero.BattlePower);
        if (isCareful) TakeCarers(player, troop, static hero => hero.BattlePower);
        return troop.Take(Roster.DeckSize).Select(HeroRules.Copy).ToList();
    });

    /// <summary>Those whom he raises: the best by birth, whatever he has made of them so far.</summary>
    private static List<HeroInventoryUnitWithCostume> FavouritesOf(Player player)
    {
        var troop = OneOfEachColor(player, Promise);
        TakeCarers(player, troop, Promise);
        return troop;

        static long Promise(HeroInventoryUnitWithCostume hero) => ((long)Unit(hero).BirthGrade * int.MaxValue) + hero.BattlePower;
    }

    private static List<HeroInventoryUnitWithCostume> OneOfEachColor(Player player, Func<HeroInventoryUnitWithCostume, long> worth) =>
        [.. player.Heroes.All.GroupBy(static hero => Unit(hero).ColorType).Select(color => color.MaxBy(worth)!)];

    /// <summary>Each takes the place of somebody of the same colour, where that costs the least.</summary>
    private static void TakeCarers(Player player, List<HeroInventoryUnitWithCostume> troop, Func<HeroInventoryUnitWithCostume, long> worth)
    {
        foreach (var carer in Carers.Where(carer => !troop.Exists(hero => Unit(hero).ClassType == carer)))
        {
            var (hero, place) = player.Heroes.All.Where(hero => Unit(hero).ClassType == carer)
                .Select(hero => (Hero: hero, Place: troop.FindIndex(other => Unit(other).ColorType == Unit(hero).ColorType)))
                .Where(change => !Carers.Contains(Unit(troop[change.Place]).ClassType))
                .OrderBy(change => worth(troop[change.Place]) - worth(change.Hero)).FirstOrDefault();
            if (hero != null) troop[place] = hero;
        }
    }
}
