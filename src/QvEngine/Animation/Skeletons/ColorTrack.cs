namespace QvEngine.Animation.Skeletons;

/// <summary>The colours of one slot: red, green, blue and opacity for each key.</summary>
internal readonly record struct ColorTrack(int Slot, KeyTrack Keys);
