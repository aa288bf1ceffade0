namespace Bench;

/// <summary>Runs the benchmark that the first argument names.</summary>
internal static class Program
{
    private static int Main(string[] args)
    {
        switch (args.Length > 0 ? args[0] : "")
        {
            case "board":
                BoardBench.Run();
                return 0;
            case "core":
                CoreBench.Run();
                return 0;
            case "motion":
                MotionBench.Run();
                return 0;
            case "tables":
                TableBench.Run();
                return 0;
            case "draw":
                DrawBench.Run();
                return 0;
            case "ui":
                UiBench.Run();
                return 0;
            case "server":
                ServerBench.Run().GetAwaiter().GetResult();
                return 0;
            case "sound":
                SoundBench.Run();
                return 0;
            default:
                Console.Error.WriteLine("usage: ./bench board|core|draw|motion|server|sound|tables|ui");
                return 1;
        }
    }
}
