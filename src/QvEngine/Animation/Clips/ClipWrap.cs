namespace QvEngine.Animation.Clips;

/// <summary>What a clip does at its end.</summary>
public enum ClipWrap
{
    /// <summary>Stops and leaves everything as it is at the end.</summary>
    Once,

    /// <summary>Begins anew.</summary>
    Loop,

    /// <summary>Goes there and back.</summary>
    PingPong,
}
