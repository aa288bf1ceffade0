namespace QvEngine.Animation.Tweens;

/// <summary>What a laid out movement does at its end.</summary>
public enum TweenLoop
{
    Once,

    /// <summary>Begins anew.</summary>
    Repeat,

    /// <summary>Goes there and back.</summary>
    PingPong,
}
