using QvEngine;
using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>
/// The order of events in a skill's effect. A clip on the same object, or the events of the caster's figure, call its parts by their names;
/// whoever plays the effect places what is called.
/// </summary>
public sealed class FxFunction : Component
{
    public event Action<FxData>? Called;

    public SetMode SetMode { get; set; }

    /// <summary>An event of the caster's figure. What it is shows in its name, as in "hit" and "hit2".</summary>
    public void Call(string happening)
    {
        if (happening.Contains("cast", StringComparison.Ordinal)) Call<FxCastData>(happening);
        else if (happening.Contains("shoot", StringComparison.Ordinal)) Call<FxShootData>(happening);
        else if (happening.Contains("invoke", StringComparison.Ordinal)) Call<FxInvokeData>(happening);
        else if (happening.Contains("hit", StringComparison.Ordinal)) Call<FxHitData>(happening);
    }

    [Bind] private void CallCast(string name) => Call<FxCastData>(name);

    [Bind] private void CallShoot(string name) => Call<FxShootData>(name);

    [Bind] private void CallInvoke(string name) => Call<FxInvokeData>(name);

    [Bind] private void CallHit(string name) => Call<FxHitData>(name);

    [Bind] private void CallPuzzle(string name) => Call<FxPuzzleData>(name);

    private void Call<T>(string name) where T : FxData
    {
        foreach (var child in GameObject.Children)
        {
            if (child.Name != name || child.Get<T>() is not { } data) continue;
            Called?.Invoke(data);
            return;
        }
    }
}
