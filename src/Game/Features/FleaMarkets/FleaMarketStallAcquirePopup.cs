/*
 * Presents a stall by its name and its animated figure, with a sound of its own.
 */
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Popups;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.FleaMarkets;

/// <summary>A stall of one's own.</summary>
public sealed class FleaMarketStallAcquirePopup : Popup
{
    [Bind] private Text _txtName;
    [Bind] private SkeletonGraphic _skeleton;

    public void SetData(string? strName, string? resourceName)
    {
        _txtName.Value = LocalText.GetString(strName);
        GameUtils.SetFleaMarketStallSpine(_skeleton, resourceName ?? "", _skeleton.Transform.Scale.X);
    }

    public override void Open(bool playOpenSound = true)
    {
        // Passes false whatever the caller asked for, so that the usual opening sound does not mix
        // with the stall's own.
        base.Open(false);
        SoundManager.PlayUISound(SoundManager.Efx.GetStall);
    }
}
