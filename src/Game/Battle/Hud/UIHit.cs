using System.Globalization;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>The number of a blow or a cure. It springs up and is gone.</summary>
public sealed class UIHit : Component
{
    /// <summary>What the layout calls the looks, and their clips.</summary>
    private static readonly string[] States = ["normal", "critical", "strong", "weak", "noHero", "miss", "heal", "mana", "manaLoss"];
    private static readonly string[] Clips = ["normal", "critical", "critical", "weak", "weak", "miss", "heal", "mana", "mana"];

    [Bind] private Text _dmgText;
    [Bind] private ClipPlayer _animation;
    [Bind] private GameObject[] _marks;

    private HitLook _look;

    /// <summary>Before it is shown.</summary>
    /// <param name="amount">0 is not written.</param>
    public void Set(HitLook look, long amount)
    {
        var looks = GameObject.GetOrAdd<Looks>();
        looks.Turn(States[(int)_look], false);
        looks.Turn(States[(int)look], true);
        _look = look;
        for (int i = 0; i < _marks.Length; i++) _marks[i].SetActive(i + 1 == (int)look);
        _dmgText.Value = amount == 0 ? "" : amount.ToString(CultureInfo.InvariantCulture);
        _animation.Default = Clips[(int)look];
    }
}
