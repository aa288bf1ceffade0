using Game.Battle.Units;
using Game.Services.Texts;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>A status effect in words, and how long it stays.</summary>
public sealed class UIStatusEffectData : Component
{
    [Bind] private Image _icon;
    [Bind] private Text _nameDesc;
    [Bind] private Text _turn;

    public void Set(StatusEffect effect) =>
        Show(effect.TableId, effect.GetDesc(), effect.Turn < 1 ? "" : LocalText.GetStringFormat("Common_Turn", effect.Turn));

    /// <summary>One that nobody has yet.</summary>
    public void Set(int id, float[] values, int turn) => Show(id, GameService.Instance.MetaTableManager.GetStatusEffectSet(id, values, turn).GetDesc(), "");

    private void Show(int id, string text, string turns)
    {
        string? icon = GameService.Instance.MetaTableManager.StatusEffectCustomRepository.Get(id).Data.IconName;
        _icon.Sprite = GameService.Instance.AtlasService.GetStatusIcon(icon);
        (_nameDesc.Value, _turn.Value) = (text, turns);
    }
}
