using Game.Services.Assets;
using Game.Ui;
using QvEngine.Animation.Skeletons;
using QvEngine.Layouts;

namespace Game.Features.FleaMarkets.Lane;

/// <summary>The stall that is open, and the sign that says whether it sells.</summary>
public sealed class FleaMarketActionTemplate : ContentViewBase
{
    private const float SecondsBetweenSwings = 30;

    [Bind] private SkeletonGraphic _stall;
    [Bind] private SkeletonGraphic _sign;

    public void SetStall(string resourceName) => GameUtils.SetFleaMarketStallSpine(_stall, resourceName, _stall.Transform.Scale.X);

    /// <summary>The sign as it hangs. Now and then the wind has it.</summary>
    public void ShowSign(bool isOpen)
    {
        string idle = $"sign_{(isOpen ? "open" : "closed")}_idle";
        CancelCalls();
        _sign.Play(idle);
        CallLater(SecondsBetweenSwings, () =>
        {
            _sign.Play(idle + "_sub", false);
            _sign.Queue(idle);
        }, SecondsBetweenSwings);
    }

    public void TurnSign(bool isOpen)
    {
        CancelCalls();
        _sign.Play($"sign_{(isOpen ? "open" : "closed")}_spin", false, 0, () => ShowSign(isOpen));
    }
}
