using System.Globalization;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvMetaTable.Defines;

namespace Game.Ui.Widgets;

/// <summary>
/// Writes the text of a key on the label of the same object, each time it is shown: in the player's language, or always in the same one.
/// </summary>
public sealed class UILocalizeText : Component
{
    /// <summary>The key. Without one the label stays as it is.</summary>
    public string TableId { get; set; } = "";

    /// <summary>Whether the text is in <see cref="ForceLocalizeType"/> for every player.</summary>
    public bool ForceLocalize { get; set; }

    public LocalizeType ForceLocalizeType { get; set; }

    public string LocalizeText => ForceLocalize ? LocalText.GetAnyString(TableId, ForceLocalizeType) : LocalText.GetAnyString(TableId);

    public void SetTableId(string tableId)
    {
        TableId = tableId;
        Refresh();
    }

    public void SetText(string text) => Get<Text>()!.Value = text.Replace("\\n", "\n", StringComparison.Ordinal);

    /// <summary>Fills the places of the key's text.</summary>
    public void SetTextParam(params object[] objects) => SetText(string.Format(CultureInfo.InvariantCulture, LocalizeText, objects));

    public void Refresh()
    {
        if (LocalizeText is { Length: > 0 } text) SetText(text);
    }

    protected override void OnShown() => Refresh();
}
