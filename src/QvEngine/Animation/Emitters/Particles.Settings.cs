using System.Numerics;
using QvEngine.Drawing;
using QvValues;

namespace QvEngine.Animation.Emitters;

/// <summary>What a layout says of an emitter. Lengths are in the object's own units, times in game seconds, angles in degrees against the clock.</summary>
public sealed partial class Particles
{
    /// <summary>The picture of every particle. It wins over <see cref="Sprites"/>.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Each particle takes one of these by chance.</summary>
    public Sprite?[] Sprites { get; set; } = [];

    public Blend Blend { get; set; }

    /// <summary>Whether it starts by itself each time its object is shown.</summary>
    public bool PlaysOnShow { get; set; } = true;

    /// <summary>From the start to the first particle.</summary>
    public float Delay { get; set; }

    /// <summary>How long it emits, or how long one round is when it loops.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Switched off while it plays, it finishes its round.</summary>
    public bool Loops { get; set; }

    /// <summary>A loop starts as if it had been running for the life of a particle.</summary>
    public bool Prewarms { get; set; }

    /// <summary>False: time goes on, but nothing is born unless code calls <see cref="Emit(int)"/>.</summary>
    public bool Emits { get; set; } = true;

    /// <summary>Particles at the start of each round. They share the <see cref="Direction"/> evenly, so that few still make a full circle.</summary>
    public Between Burst { get; set; }

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; }

    /// <summary>One particle each time the object has moved this far; 0 for none.</summary>
    public float Spacing { get; set; }

    /// <summary>No particle is born while so many live.</summary>
    public int MaxCount { get; set; } = 200;

    /// <summary>Particles keep their place on the screen when the object moves on.</summary>
    public bool StaysBehind { get; set; }

    /// <summary>Particles are born anywhere in a box of this size around the object's pivot.</summary>
    public Vector2 Area { get; set; }

    /// <summary>Where they fly: 0 is to the right, 90 upwards.</summary>
    public Between Direction { get; set; } = new(0, 360);

    /// <summary>How far along its direction a particle is born. With a speed below 0 they gather in the middle.</summary>
    public Between Radius { get; set; }

    public Between Speed { get; set; }

    /// <summary>Pull towards the foot of the screen, however the object is turned; below 0 they rise.</summary>
    public float Gravity { get; set; }

    /// <summary>Brakes: with 5 a particle comes to rest after a fifth of the way that its first speed makes in a second.</summary>
    public float Drag { get; set; }

    /// <summary>Degrees a second by which all particles circle the object's pivot.</summary>
    public float Swirl { get; set; }

    public Between Life { get; set; } = new(0.5f);

    /// <summary>The height of the picture; its width follows from the sprite's proportions and <see cref="LengthScale"/>.</summary>
    public Between StartSize { get; set; } = new(20);

    /// <summary>Stretches the picture along its own x.</summary>
    public float LengthScale { get; set; } = 1;

    /// <summary>The picture's x points where the particle flies.</summary>
    public bool FacesMotion { get; set; }

    /// <summary>The picture grows longer by the way that the particle makes in so many seconds.</summary>
    public float Smear { get; set; }

    public Between StartRotation { get; set; }

    /// <summary>Degrees a second.</summary>
    public Between Spin { get; set; }

    /// <summary>Turns a second about the picture's own x, as a leaf or a scrap of paper makes them.</summary>
    public float Tumble { get; set; }

    /// <summary>The colour of the particles that are born from now on. <see cref="Graphic.Color"/> tints the living ones too.</summary>
    public Color StartColor { get; set; } = Color.White;

    /// <summary>Each particle is also tinted with one of these, in turn.</summary>
    public Color[] Colors { get; set; } = [];

    /// <summary>The tint that grows on a particle until its end.</summary>
    public Color EndColor { get; set; } = Color.White;

    /// <summary>Factor of the size, from birth (0) to end (1).</summary>
    public Curve? SizeOverLife { get; set; }

    /// <summary>Factor of the opacity, from birth (0) to end (1).</summary>
    public Curve? AlphaOverLife { get; set; }

    /// <summary>Each particle draws this behind it, head to the right, along the way that it took on the screen.</summary>
    public Sprite? TrailSprite { get; set; }

    /// <summary>Switching trails off forgets the way so far.</summary>
    public bool HasTrails { get; set; } = true;

    /// <summary>The width of a trail as a part of its particle's size.</summary>
    public float TrailWidth { get; set; } = 1;

    /// <summary>Another emitter, which makes its burst wherever a particle of this one ends.</summary>
    public Particles? SubEmitter { get; set; }
}
