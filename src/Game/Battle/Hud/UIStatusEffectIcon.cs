using System.Globalization;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>A status effect of a unit, and the turns that it lasts.</summary>
public sealed class UIStatusEffectIcon : Component
{
    [Bind] private Image _icon;
    [Bind] private GameObject _turnBg;
    [Bind] private Text _turn;

    public void Init(string? iconName) => _icon.Sprite = GameService.Instance.AtlasService.GetStatusIcon(iconName);

    /// <param name="turn">Below 0: it lasts for ever. 0: it ends now, and its last number stays.</param>
    public void SetTurn(int turn)
    {
        _turnBg.SetActive(turn >= 0);
        if (turn > 0) _turn.Value = turn.ToString(CultureInfo.InvariantCulture);
    }
}
