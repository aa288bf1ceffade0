using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <summary>The name of a skill, on a band in the colour of who uses it.</summary>
public sealed class UIFX_SkillName : Component
{
    [Bind] private Text _nameTxt;

    private string _look = "";

    /// <summary>The layout has a state for each colour but yellow.</summary>
    public void Set(string name, ColorType color)
    {
        var looks = GameObject.GetOrAdd<Looks>();
        looks.Turn(_look, false);
        looks.Turn(_look = color.LowerName(), true);
        _nameTxt.Value = name;
    }
}
