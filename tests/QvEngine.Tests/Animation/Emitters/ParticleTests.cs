/*
 * Creates emitters from one-line layouts, steps them frame by frame and checks how many particles
 * live, where they are and how they look. Step runs 60 frames to a second, and the expected counts
 * follow from rate, burst, duration and life. Particles are read through Live; with staysBehind
 * their positions are in the world, otherwise relative to the emitter. The drawing tests read
 * single pixels with Look and count the steps of a FrameRenderer.
 */
using System.Numerics;
using QvEngine.Animation.Emitters;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Tests.Drawing;
using QvValues;

namespace QvEngine.Tests.Animation.Emitters;

public class ParticleTests : PictureTest
{
    /// <summary>
    /// Runs anew for each test, so random values do not depend on which tests ran before.
    /// </summary>
    public ParticleTests() => Chance.Seed(1);

    /// <summary>
    /// The looping burst starts at 0, 0.25, 0.5 and 0.75 s within 50 frames, which gives 4 x 2 = 8.
    /// A rate of 20 over half a second gives 10. In the last row, prewarming makes the first frame
    /// show 30 particles instead of 1.
    /// </summary>
    [Theory]
    [InlineData("burst='7' duration='0'", 1, 7)]
    [InlineData("burst='7' duration='0'", 40, 0)]
    [InlineData("burst='7' delay='0.5'", 30, 0)]
    [InlineData("burst='7' delay='0.5'", 31, 7)]
    [InlineData("burst='7' maxCount='3'", 1, 3)]
    [InlineData("burst='7' emits='false'", 1, 0)]
    [InlineData("burst='7' playsOnShow='false'", 1, 0)]
    [InlineData("burst='2' duration='0.25' loops='true' life='9'", 50, 8)]
    [InlineData("rate='20' duration='0.5' life='9'", 90, 10)]
    [InlineData("rate='120' loops='true' life='9'", 30, 60)] // more than one a frame
    [InlineData("rate='60' loops='true' prewarms='true'", 1, 30)]
    public void Particles_are_born_as_the_layout_says(string attributes, int frames, int alive)
    {
        var emitter = Make(attributes);
        Step(frames);
        Assert.Equal(alive, emitter.Live.Length);
    }

    [Fact]
    public void Whoever_shows_an_emitter_can_still_place_and_colour_it_and_showing_it_again_starts_anew()
    {
        var emitter = Make("burst='1' duration='0' staysBehind='true'");
        for (int round = 1; round <= 2; round++)
        {
            // Place and colour are set after showing, so the burst has to wait for the next step;
            // born at once, the particle would have the old values. Finding a single one in round
            // 2 shows that hiding removed the first.
            emitter.GameObject.SetActive(true);
            emitter.Transform.Position = new Vector2(100 * round, 0);
            emitter.StartColor = new Color(1f / round, 0, 0);
            Step(2);
            var particle = Assert.Single(emitter.Live.ToArray());
            Assert.Equal((new Vector2(100 * round, 0), emitter.StartColor), (particle.Position, particle.Color));
            emitter.GameObject.SetActive(false);
        }
    }

    [Fact]
    public void Pause_freezes_and_stop_lets_the_living_end_also_below()
    {
        var emitter = Make("rate='60' loops='true'", "<Particles rate='60' loops='true' speed='100' />");
        var child = emitter.GameObject.Child(0).Get<Particles>()!;
        Step(10);
        emitter.Pause();
        // Copied with ToArray, because Live shows the emitter's current particles and would
        // otherwise be compared with itself.
        var frozen = child.Live.ToArray();
        Step(60);
        Assert.Equal(frozen, child.Live.ToArray());

        // Play after a pause goes on where it stopped: 10 frames before and 5 now make 15
        // particles.
        emitter.Play();
        Step(5);
        emitter.Stop();
        Step(5);
        // Five frames after Stop nothing was born and nothing has ended yet. An emitter counts as
        // playing until its last particle is gone.
        Assert.Equal((15, true), (child.Live.Length, child.IsPlaying));
        Step(30);
        Assert.False(child.IsPlaying || emitter.IsPlaying);
    }

    [Theory]
    [InlineData("rotation='0'")]
    [InlineData("rotation='90'")]
    [InlineData("rotation='90' staysBehind='true'")]
    public void Gravity_pulls_to_the_foot_of_the_screen_and_shrinks_with_the_object(string attributes)
    {
        var emitter = Make($"burst='1' life='2' gravity='400' scale='0.5' {attributes}");
        // One frame for the birth and 60 for the fall: 400 / 2 x 1² = 200, halved by the scale to
        // 100. The tolerance of 2 leaves room for moving in single frames. Turning the emitter
        // must not turn the pull.
        Step(61);
        var place = emitter.StaysBehind ? emitter.Live[0].Position : emitter.Transform.ToWorld(emitter.Live[0].Position);
        Assert.Equal(0, place.X, 0.01);
        Assert.Equal(-100, place.Y, 2.0);
    }

    [Fact]
    public void A_quick_object_leaves_its_particles_evenly_along_its_way()
    {
        var emitter = Make("spacing='25' staysBehind='true'");
        // Gives the emitter a first place to measure its way from. The jump of 110 then has room
        // for four births 25 apart, with 10 left over.
        Step(1);
        emitter.Transform.Position = new Vector2(110, 0);
        Step(1);
        Assert.Equal([25, 50, 75, 100], emitter.Live.ToArray().Select(static particle => MathF.Round(particle.Position.X)));
    }

    [Fact]
    public void A_sub_emitter_bursts_only_where_a_particle_ends()
    {
        var emitter = Make("burst='1' duration='0' subEmitter='sparks'", "<Particles name='sparks' burst='3' playsOnShow='false' />");
        emitter.Play();
        Step(1);
        Assert.Equal(0, emitter.SubEmitter!.Live.Length);
        // Moves the only particle and takes its remaining life, so that the next step ends it at
        // (40, 7). Until then the sub emitter must be empty, even though Play was called on its
        // parent.
        emitter.Live[0] = emitter.Live[0] with { Position = new Vector2(40, 7), Remaining = 0 };
        Step(1);
        Assert.Equal(Enumerable.Repeat(new Vector2(40, 7), 3), emitter.SubEmitter.Live.ToArray().Select(static particle => particle.Position));
    }

    [Fact]
    public void Solid_and_glowing_particles_lines_and_images_are_one_batch()
    {
        var ground = Add("ground", 0, 0, 600, 600);
        (ground.Sprite, ground.Color) = (Sprite.White, Color.Parse("#0000FF"));
        Make("sprite='white' burst='1' startSize='40' startColor='#FF0000' pos='-100 0'");
        Make("sprite='white' burst='1' startSize='40' lengthScale='4' startColor='#FF0000' blend='additive' pos='100 0'");
        var line = LayoutLibrary.Read("<Polyline size='0' pointCount='3' thickness='20' color='#00FF00' />").Create<Polyline>();
        (line.Points[0], line.Points[1], line.Points[2]) = (new(0, 100), new(0, 200), new(100, 200));
        Step(1);

        // Additive red over the blue ground gives FF00FF. The stretched particle is 160 long, so x
        // = 170 is within 80 of its centre at 100, while y = 30 is outside its half height of 20.
        Assert.Equal("FF0000 0000FF FF00FF 0000FF", Look((-100, 0), (-130, 0), (170, 0), (100, 30)));
        Assert.Equal("00FF00 00FF00 0000FF", Look((7, 150), (50, 193), (50, 150)));
        var renderer = new FrameRenderer();
        renderer.Collect(720, 1280);
        // Blend modes, sprites and lines must all fit into one draw step; a second one would mean
        // that some of them had split the batch.
        Assert.Equal(1, renderer.List.Steps.Length);
    }

    [Theory]
    [InlineData("<Trail size='0' thickness='20' life='0.15' />")]
    [InlineData("<Particles size='0' burst='1' duration='0' life='9' trailSprite='white' />")]
    public void A_trail_shows_the_last_of_the_way_and_is_gone_at_rest(string xml)
    {
        var ground = Add("ground", 0, 0, 700, 100);
        (ground.Sprite, ground.Color) = (Sprite.White, Color.Parse("#0000FF"));
        var head = LayoutLibrary.Read(xml).Create();
        // The head moves 10 a frame and ends at 300. A life of 0.15 s is 9 frames or 90 units, so
        // the trail reaches back to 210: blue at 190, white at 230.
        for (int x = 0; x <= 300; x += 10)
        {
            head.Transform.Position = new Vector2(x, 0);
            Step(1);
        }

        Assert.Equal("0000FF FFFFFF", Look((190, 0), (230, 0)));
        // 12 frames at rest are 0.2 s, longer than the life, so all of the trail has faded.
        Step(12);
        Assert.Equal("0000FF", Look((280, 0)));
    }

    [Fact]
    public void Steady_frames_allocate_nothing()
    {
        var emitter = Make("sprite='white' trailSprite='white' loops='true' burst='4 9' rate='90' speed='50 300' sizeOverLife='0:1 1:0'", "<Trail />");
        var renderer = new FrameRenderer();
        Assert.Equal(0, Allocation.Of(() =>
        {
            for (int frame = 0; frame < 600; frame++)
            {
                // Hides the emitter for one frame in every hundred, so starting anew is measured
                // as well as running on.
                emitter.GameObject.SetActive(frame % 100 != 0);
                emitter.Transform.Position = new Vector2(frame % 50, 0);
                Step(1);
                renderer.Collect(720, 1280);
            }
        }));
        // An emitter that broke off with an error might allocate nothing either, so the log has to
        // be empty too.
        Assert.Empty(Errors);
    }

    private static Particles Make(string attributes, string children = "") =>
        LayoutLibrary.Read($"<Particles size='0' {attributes}>{children}</Particles>").Create<Particles>();
}
