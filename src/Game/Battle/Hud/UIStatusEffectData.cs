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

    public void Set(StatusEffect effect)
    {
        var row = GameService.Instance.MetaTableManager.StatusEffectCustomRepository.Get(effect.TableId).Data;
        _icon.Sprite = GameService.Instance.AtlasService.GetStatusIcon(row.IconName);
        _nameDesc.Value = effect.GetDesc();
        _turn.Value = effect.Turn < 1 ? "" : LocalText.GetStringFormat("Common_Turn", effect.Turn);
    }
}
