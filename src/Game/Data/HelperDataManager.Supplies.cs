using QvApiModels.Helper;
using QvMetaTable.Defines;

namespace Game.Data;

/// <content>What a battle takes from a helper's supplies.</content>
public sealed partial class HelperDataManager
{
    public sealed partial class Helper
    {
        /// <summary>Reports the use of a boost, and takes over what the server says is left.</summary>
        /// <param name="index">Counts the uses of the slot in the battle, from 1.</param>
        public void UseSupplies(GameMode mode, int slot, int index)
        {
            var trace = new ConsumeTrace { GameMode = (int)mode, Records = [new ConsumeLog { Index = index, HelperId = HelperId, Slot = slot }] };
            Network.Helper.UseSuppliesAsync(trace, OnUsed, _ => Network.Helper.GetHelperAsync(HelperId, OnRead));
        }

        private void OnUsed(UseSuppliesResponse answer)
        {
            foreach (var remain in answer.RemainResults ?? []) SetLeft(remain.Slot, remain.Count);
            Managers.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
        }

        private void OnRead(HelperResponse answer)
        {
            var counts = answer.Helper?.SupplyCounts ?? [];
            for (int i = 0; i < counts.Count; i++) SetLeft(i, counts[i]);
        }

        private void SetLeft(int slot, int count) => Boosts.ElementAtOrDefault(slot)?.UpdateLeftCount(count);
    }
}
