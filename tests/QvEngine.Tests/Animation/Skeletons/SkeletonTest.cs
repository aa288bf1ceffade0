/*
 * Writes a rig and a figure built on it into a temporary folder and points Resources there, so
 * that SkeletonData.Load finds them by name. Each test gets its own folder, which Dispose removes.
 */
namespace QvEngine.Tests.Animation.Skeletons;

/// <summary>Gives each test a resource folder with two figures that share their bones and movements.</summary>
public abstract class SkeletonTest : EngineTest
{
    /// <summary>
    /// Bones and parts are placed in the space of the whole figure, not relative to their parent:
    /// an arm at 20 30 is 20 above the hip at 0 10.
    /// </summary>
    private const string Rig = """
        skeleton 1
        # an arm on a body
        bone hip - 0 10
        bone arm hip 20 30
        slot body hip
        slot hand arm
        slot front hip -
        part body body 0 0 40 40 0 20
        part hand hand 0 0 20 20 40 30
        box front touch -10 0 10 0 10 40 -10 40
        animation wave 1
        rotate arm 0 0 1 90
        event 0.5 hit 3 0.5 left hand
        animation walk 2
        move hip 0 0 0 1 10 0 2 0 0
        show hand 0 - 1 hand
        order 0.5 body hand
        """;

    /// <summary>
    /// Replaces the rig's arm, which now stands at 20 50. The 2 after the page halves the parts:
    /// the hat of 20 x 20 texels around (0, 60) covers 10 x 10 units and ends at 65.
    /// </summary>
    private const string Figure = """
        skeleton 1
        rig rig
        page figure 2
        bone arm hip 20 50
        slot hat hip under hand
        part hat hat 0 0 20 20 0 60
        skin red
        part body body 40 0 40 40 0 20
        """;

    private readonly string _folder = Directory.CreateTempSubdirectory("skeletons").FullName;

    protected SkeletonTest()
    {
        Write("rig", Rig);
        Write("figure", Figure);
        Resources.Use(_folder);
    }

    public override void Dispose()
    {
        // Lets go of the folder before it is deleted.
        Resources.Use();
        Directory.Delete(_folder, true);
        base.Dispose();
    }

    /// <summary>Writes a figure's file and makes it known.</summary>
    protected void Write(string name, string text)
    {
        Directory.CreateDirectory(Path.Combine(_folder, "skeleton"));
        File.WriteAllText(Path.Combine(_folder, "skeleton", name + ".txt"), text);
        // Repeated after each file, so that one written in the middle of a test can be loaded too.
        Resources.Use(_folder);
    }
}
