using Game.Shell;
using QvEngine;

namespace Tests.Shared;

/// <summary>An engine test with the built content.</summary>
public abstract class PackageTest : EngineTest
{
    protected PackageTest()
    {
        ContentPackage.Open();
        Chance.Seed(1);
    }
}
