using Game.Shell;
using Game.Ui.Tooltips;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>All conditions of a stage in a row. A tap explains them.</summary>
public sealed class UIStageEffectController : Component
{
    private readonly List<UIStageEffect> _slots = [];

    [Bind] private UIStageEffect _slot;
    [Bind] private GameObject _layout;
    [Bind] private Transform _tooltipPos;

    /// <summary>The sign of a condition: the one that it has already, or a free one.</summary>
    public UIStageEffect Add(int id)
    {
        var slot = _slots.Find(slot => slot.Id == id && slot.GameObject.ActiveSelf);
        if (slot == null) slot = _slots.Find(static slot => !slot.GameObject.ActiveSelf);
        if (slot == null) _slots.Add(slot = _slot.Copy(_layout));
        if (slot.Id != id || !slot.GameObject.ActiveSelf) slot.Set(id);
        slot.GameObject.SetActive(true);
        return slot;
    }

    /// <summary>Lets each condition show that it has come a turn closer.</summary>
    public void EndTurn()
    {
        foreach (var slot in _slots)
        {
            if (slot.GameObject.ActiveSelf) slot.EndTurn();
        }
    }

    public void Close()
    {
        foreach (var slot in _slots) slot.GameObject.SetActive(false);
    }

    [Bind]
    private void ShowTooltip()
    {
        int[] shown = [.. _slots.Where(static slot => slot.GameObject.ActiveSelf).Select(static slot => slot.Id)];
        if (shown.Length == 0) return;
        GameService.Instance.TooltipManager.ShowStageEffectInfo(shown, TooltipPivotType.UpLeft);
        GameService.Instance.TooltipManager.SetPosition(_tooltipPos.Position);
    }
}
