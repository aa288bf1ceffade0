using System.Globalization;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Decks;

/// <summary>One side of a duel: who, and how strong.</summary>
public sealed class VSPower : ContentViewBase
{
    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private Text _txtName;
    [Bind] private Text _txtPower;

    public void UpdateView(int thumbnailId, int frameId, string name, int power)
    {
        _userThumbnail.UpdateView(thumbnailId, frameId);
        _txtName.Value = name;
        UpdatePower(power);
    }

    public void UpdatePower(int power) => _txtPower.Value = power.ToString("n0", CultureInfo.InvariantCulture);
}
