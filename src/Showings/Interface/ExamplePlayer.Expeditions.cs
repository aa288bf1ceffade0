/*
 * Fills the expedition manager with three slots, using errands and bonus conditions picked by
 * position from the tables.
 */
using Game.Services;
using Game.Shell;
using QvApiModels.Expedition.Enums;

namespace Showings.Interface;

/// <content>One party is back, one under way, and one errand waits for a party.</content>
internal static partial class ExamplePlayer
{
    /// <summary>
    /// Slots 0 and 1 have the same state and differ by expiry: one passed 5 seconds ago, the other
    /// is 2 hours, 14 minutes and 5 seconds ahead. Both are measured from the same now that is
    /// passed along.
    /// </summary>
    private static void FillExpeditions(GameService game)
    {
        long now = Util.GetCurrentTimeStamp();
        // Must hold at least ten rows, since index 9 is read.
        var errands = game.MetaTableManager.ExpeditionRepository.GetValues();
        // The third slot gets up to five of these, from positions 1, 4, 7, 10 and 13.
        var wishes = game.MetaTableManager.ExpeditionBonusConditionRepository.GetValues();
        game.DataManager.Expedition.SetListResponse(
        [
            new() { SlotId = 0, State = ExpeditionState.Expedition, ExpeditionExpireTime = now - 5, ExpeditionMetaId = errands[8].Id, HeroMetaIds = [1003, 1004, 1005, 1006], Helpers = [1] },
            new() { SlotId = 1, State = ExpeditionState.Expedition, ExpeditionExpireTime = now + 8045, ExpeditionMetaId = errands[4].Id, HeroMetaIds = [1007, 1008, 1009], Helpers = [] },
            new()
            {
                SlotId = 2, State = ExpeditionState.Ready, ExpeditionMetaId = errands[9].Id, HeroMetaIds = [], Helpers = [],
                ExpeditionBonusConditionMetaIds = [.. wishes.Where(static (_, i) => i % 3 == 1).Select(static row => row.Id).Take(5)],
            },
        ], now);
    }
}
