namespace QvEngine.Animation.Skeletons;

/// <summary>How an animation meets those on lower tracks.</summary>
public enum TrackBlend
{
    /// <summary>What it changes takes the place of what was there.</summary>
    Replace,

    /// <summary>Its movements come on top of those that are there.</summary>
    Add,

    /// <summary>It begins from rest, as if the lower tracks were empty.</summary>
    Setup,
}
