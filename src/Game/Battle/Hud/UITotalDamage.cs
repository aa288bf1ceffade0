using System.Globalization;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>All damage of a battle that counts it. It jumps with every blow.</summary>
public sealed class UITotalDamage : Component
{
    [Bind] private Text _title;
    [Bind] private Text _amount;
    [Bind] private ClipPlayer _popFx;

    public void Init()
    {
        _title.Value = LocalText.GetString("Common_Damage_Count_Title");
        _amount.Value = "0";
    }

    public void Set(long damage)
    {
        _amount.Value = damage.ToString("N0", CultureInfo.CurrentCulture);
        _popFx.Play();
    }
}
