/*
 * Loads a player's stored roster and parts what the tables know from what they do not. CallTheRoll
 * runs once for each Roster, as the initialiser of its state field, so the other members work on
 * lists already sorted out. Part edits those lists in place, which puts the changes straight into
 * the stored state.
 */
using QvApiModels.Hero;
using QvMetaTable;

namespace LocalServer.Heroes;

/// <content>The tables can change under a living account. Whoever they no longer know is kept out of sight, so that no rule meets them.</content>
internal sealed partial class Roster
{
    /// <summary>All that the player owns, also what is out of sight.</summary>
    public IEnumerable<int> OwnedUnitIds => _state.Heroes.Concat(_state.AbsentHeroes).Select(hero => hero.UnitMetaId);

    public IEnumerable<int> OwnedHelperIds => _state.Helpers.Concat(_state.AbsentHelpers);

    private static RosterState CallTheRoll(Player player)
    {
        RosterState state = player.State<RosterState>();
        MetaTableService tables = player.Call.Tables;
        // A hero needs both its unit row and that unit's stat row. Whoever stays has a unit row,
        // which GetOrThrow relies on below.
        Part(state.Heroes, state.AbsentHeroes, hero => tables.UnitRepository.Get(hero.UnitMetaId) is { } unit && tables.UnitStatRepository.Get(unit.StatId) != null);
        Part(state.Costumes, state.AbsentCostumes, costume => tables.UnitCostumeRepository.Get(costume.CostumeMetaId) != null);
        Part(state.Helpers, state.AbsentHelpers, id => tables.HelperRepository.Get(id) != null);
        // Fate levels have no absent list: Roster.Refresh works them out again from the heroes.
        state.FateLevels.RemoveAll(id => tables.FateLvRepository.Get(id) == null);

        foreach (HeroInventoryUnitWithCostume hero in state.Heroes)
        {
            if (tables.UnitCostumeRepository.Get(hero.CostumeMetaId) != null) continue;
            // A hero whose costume is unknown goes back to the unit's normal one. The slot id is 0
            // if the player does not own that costume.
            int plain = tables.UnitRepository.GetOrThrow(hero.UnitMetaId).NormalCostumeId;
            (hero.CostumeId, hero.CostumeMetaId) = (state.Costumes.Find(costume => costume.CostumeMetaId == plain)?.Id ?? 0, plain);
        }

        return state;

        void Part<T>(List<T> present, List<T> absent, Predicate<T> isKnown)
        {
            if (absent.Count > 0 && absent.Exists(isKnown))
            {
                // Those who return join the end of the list, not their former place.
                present.AddRange(absent.FindAll(isKnown));
                absent.RemoveAll(isKnown);
            }

            if (present.TrueForAll(isKnown)) return;
            List<T> gone = present.FindAll(one => !isKnown(one));
            // They are copied to the absent list before they are removed here, so no record is
            // lost between the two.
            absent.AddRange(gone);
            present.RemoveAll(one => !isKnown(one));
            player.Call.Realm.Options.LogError($"Player {player.Id} has {gone.Count} {typeof(T).Name} that the tables no longer know. They are kept until they are back.");
        }
    }
}
