using System.Globalization;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Heroes;

/// <summary>What a skill does at one level. The hero's own level is lit.</summary>
public sealed class HeroSkillInfoReinforceDesc : ContentViewBase
{
    [Bind] private Text _txtCount;
    [Bind] private Text _txtDesc;
    [Bind] private GameObject _goCurStep;

    public void UpdateView(int level, string desc, bool isCurStep)
    {
        _txtCount.Value = string.Create(CultureInfo.InvariantCulture, $"+{level}");
        _txtDesc.Value = desc;
        _goCurStep.SetActive(isCurStep);
    }
}
