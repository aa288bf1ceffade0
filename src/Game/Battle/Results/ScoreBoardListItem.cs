using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Results;

/// <summary>A part of a score.</summary>
public sealed class ScoreBoardListItem : Component
{
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtNumber;

    /// <param name="titleText">The key of its name.</param>
    /// <param name="numberText">As it is to be read.</param>
    public void SetData(string titleText, string numberText) => (_txtTitle.Value, _txtNumber.Value) = (LocalText.GetString(titleText), numberText);
}
