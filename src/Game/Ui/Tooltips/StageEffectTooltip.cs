using Game.Ui.Rows;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Tooltips;

/// <summary>The conditions that a stage puts on a battle, one below the other.</summary>
public sealed class StageEffectTooltip : TooltipBase
{
    [Bind] private StageEffectTooltipSlot _slot;

    private readonly List<StageEffectTooltipSlot> _slots = [];

    public void Show(IReadOnlyList<int> stageEffectIds, TooltipPivotType pivotType)
    {
        if (_slots.Count == 0) _slots.Add(_slot);
        while (_slots.Count < stageEffectIds.Count) _slots.Add(_slot.GameObject.Copy(_slot.GameObject.Parent).Get<StageEffectTooltipSlot>()!);
        Slots.Fill(_slots, stageEffectIds, static (slot, id) => slot.Set(id));
        Show(pivotType);
    }
}
