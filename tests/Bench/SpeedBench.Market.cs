using System.Numerics;
using Game.Features.FleaMarkets.Lane;
using Game.Shell;
using QvEngine;
using Showings.Interface;

namespace Bench;

/// <summary>The flea market on its busiest day.</summary>
internal static partial class SpeedBench
{
    private const int Walkers = 20;

    private static void MeasureMarket() => MeasureFrames($"{Walkers} customers walk on the flea market, ms a frame", 2, static () =>
    {
        MainThread.Install();
        InterfaceStage.Show(PartExamples.All["Market"]);
        for (int i = 0; i < 60; i++) FrameLoop.Step();
        var visitors = GameService.Instance.MetaTableManager.FleaMarketCustomerRepository.GetValues();
        var first = Scenes.Find<FleaMarketNPCCustomer>()!;
        for (int i = 0; i < Walkers; i++)
        {
            var walker = first.Copy(first.GameObject.Parent);
            walker.SetSkeletonData(visitors[i % visitors.Count]);
            walker.GameObject.SetActive(true);
            walker.Initialize();
            walker.Place = new Vector2(-320 + (i * 32), 150 + (i % 5 * 8));
            Stroll(walker, 1);
        }
    }, isSteady: false);

    /// <summary>To one end of the lane, and to the other.</summary>
    private static void Stroll(FleaMarketNPCCustomer walker, int side) =>
        walker.AddWalkProcess(walker.Place with { X = 340 * side }, () => Stroll(walker, -side));
}
