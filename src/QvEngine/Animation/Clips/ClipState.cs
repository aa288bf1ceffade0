using QvEngine.Routines;

namespace QvEngine.Animation.Clips;

/// <summary>A clip of a player with its speed and its place. A routine may wait for it: until it stops, for whatever reason.</summary>
public sealed class ClipState : Wait
{
    private readonly ClipPlayer _player;
    private ClipBinding? _binding;

    internal ClipState(ClipPlayer player, Clip clip) => (_player, Clip, Wrap) = (player, clip, clip.Wrap);

    public Clip Clip { get; }

    public string Name => Clip.Name;

    public float Length => Clip.Length;

    public float Speed { get; set; } = 1;

    public ClipWrap Wrap { get; set; }

    /// <summary>Seconds since its start, all rounds counted. No float: after days a frame would be too little for it.</summary>
    public double Time { get; set; }

    /// <summary>What it changes, tied when it is first played.</summary>
    internal ClipBinding Binding => _binding ??= new ClipBinding(_player.GameObject, Clip);

    /// <summary>The time within the clip.</summary>
    internal float RoundTime
    {
        get
        {
            if (Wrap == ClipWrap.Once || Length <= 0) return (float)Math.Clamp(Time, 0, Length);
            float round = (float)(Time % (Wrap == ClipWrap.Loop ? Length : 2 * Length));
            return round > Length ? (2 * Length) - round : round;
        }
    }

    internal override bool IsOver() => !_player.IsPlaying(Name);
}
